import { ResponseArea, type QuizQuestionRecord, type QuizRecord } from '@contract/content';
import type { QuizAnswerResult } from '@contract/quizzes';
import { aQuiz } from '@tests/builders/conversations';

import { withAnswers, withChangedAnswer } from './quizzes';

const [first, second, third] = aQuiz().quizQuestions as [
  QuizQuestionRecord,
  QuizQuestionRecord,
  QuizQuestionRecord,
];
const quiz = aQuiz({ bookmarked: true, quizQuestions: [first, second, third] });

const result = (questionId: string, changes: Partial<QuizAnswerResult>): QuizAnswerResult => ({
  questionId,
  userResponseEdited: false,
  partnerResponseEdited: false,
  ...changes,
});
const answers = ({ quizQuestions }: QuizRecord) =>
  quizQuestions.map(({ userAnswer, partnerAnswer, area }) => [userAnswer, partnerAnswer, area]);

test('adds the answers of a submission to the quiz, and keeps the other fields', () => {
  const responses = [
    result(first.id, { userResponse: 4, partnerResponse: 5, area: ResponseArea.Strength }),
    result(second.id, { userResponse: 1 }),
  ];
  const answered = withAnswers({ responses, userHappiness: 2.5, partnerHappiness: 5 })(quiz);
  expect(answered).toMatchObject({ userHappiness: 2.5, partnerHappiness: 5, bookmarked: true });
  expect(answers(answered)).toEqual([
    [4, 5, ResponseArea.Strength],
    [1, undefined, undefined],
    [undefined, undefined, undefined],
  ]);

  const edit = (changes: Partial<QuizAnswerResult>, id = first.id) =>
    withChangedAnswer({ responses: [result(id, changes)], userHappiness: 1 }, first.id)(answered);
  expect(answers(edit({ userResponse: 1, area: ResponseArea.Growth }))[0]).toEqual([
    1,
    undefined,
    ResponseArea.Growth,
  ]);
  expect(answers(edit({ userResponse: 3, partnerResponse: 5 }))[0]).toEqual([
    3,
    5,
    ResponseArea.Strength,
  ]);
  expect(edit({ userResponse: 1 }, second.id)).toBe(answered);
});
