import type { QuizQuestionRecord } from '@contract/content';
import { aQuiz } from '@tests/builders/conversations';

import { toDiscussionGuide } from './guideGroups';

test('groups the statements by their area, those without one last', () => {
  const questions: QuizQuestionRecord[] = aQuiz().quizQuestions.map((question, index) => ({
    ...question,
    area: [1, undefined, -1, 7][index],
  }));
  const guide = toDiscussionGuide(questions).map(group => [
    group.title.slice('weekly-quiz.guide_'.length),
    group.questions.map(question => questions.indexOf(question)),
  ]);
  expect(guide).toEqual([
    ['growth-areas', [2]],
    ['strength-areas', [0]],
    ['question-areas', [1, 3, 4, 5, 6, 7, 8]],
  ]);
});
