import { z } from 'zod';

import { ConversationType, ResponseArea } from '../../../contract/contentEnums';
import type { ViewReply } from '../../../contract/conversations';
import type {
  QuizOutcome,
  QuizRecord,
  QuizAnswerResult,
  QuizAnswersReply,
  SendQuizRequest,
} from '../../../contract/quizzes';
import { D0_QUIZ_ID, GENERAL_TOPIC_ID } from '../../../src/lib/config/contentIds';
import { quizIn } from '../../content/quiz';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';
import { contentImage } from '../../pictures/servePicture';
import { answersOf, conversationKey } from '../../state/answers';
import { isBookmarked } from '../../state/bookmarks';
import type { Answer } from '../../state/Couple';
import { storeAnswer, viewAnswer } from './answers';
import { quizIdOf } from './ofTheWeek';
import { View } from './questions';

const quizKey = (id: string) => conversationKey(ConversationType.quiz, id);

const scoreIn = (answer: Answer | undefined, questionId: string) =>
  answer?.choices?.[questionId] === undefined ? undefined : Number(answer.choices[questionId]);

const average = ({ choices = {} }: Answer) => {
  const scores = Object.values(choices).map(Number);
  return scores.reduce((sum, score) => sum + score, 0) / scores.length;
};

function areaOf(mine?: number, theirs?: number): ResponseArea | undefined {
  if (mine === undefined || theirs === undefined) return undefined;
  if (mine + theirs >= 8) return ResponseArea.Strength;
  return mine + theirs <= 5 ? ResponseArea.Growth : ResponseArea.Neutral;
}

/** The result of one partner's answers; undefined until they have answered. */
const outcomeOf = (answer: Answer | undefined) =>
  answer && {
    happiness: Math.round(average(answer) * 10) / 10,
    satisfaction: Math.round(average(answer)),
    date: new Date(answer.at).toISOString(),
  };

function quizOutcome(call: Call, id: string): QuizOutcome {
  const { mine, theirs } = answersOf(call, quizKey(id));
  // The user may see at once that the partner has answered, but their rating only once both have.
  if (!mine) return theirs ? { partnerHappiness: 0 } : {};
  const [user, partner] = [outcomeOf(mine), outcomeOf(theirs)];
  return {
    userHappiness: user?.happiness,
    partnerHappiness: partner?.happiness,
    userSatisfaction: user?.satisfaction,
    partnerSatisfaction: partner?.satisfaction,
    userResponseDate: user?.date,
    partnerResponseDate: partner?.date,
  };
}

/** The partner's scores stay hidden until the user has answered. */
function quizAnswer(call: Call, id: string, questionId: string): QuizAnswerResult {
  const answers = answersOf(call, quizKey(id));
  const { mine } = answers;
  const theirs = mine && answers.theirs;
  const userResponse = scoreIn(mine, questionId);
  const partnerResponse = scoreIn(theirs, questionId);
  return {
    questionId,
    userResponse,
    partnerResponse,
    userResponseEdited: mine?.changed?.includes(questionId) ?? false,
    partnerResponseEdited: (mine && theirs?.changed?.includes(questionId)) ?? false,
    area: areaOf(userResponse, partnerResponse),
  };
}

export function quizRecord(call: Call, id: string): QuizRecord | undefined {
  const quiz = quizIn(call.language, id);
  if (!quiz) return undefined;
  const { area: topicArea, topic, invariantTopic, statements, ...texts } = quiz;
  return {
    id,
    ...texts,
    image: contentImage(call, topicArea?.picture ?? 'areas/emotional-connection'),
    cover: contentImage(call, `covers/${topicArea?.id ?? 'emotional-connection'}`),
    contentTopic: {
      id: topicArea?.id ?? GENERAL_TOPIC_ID,
      name: topic,
      invariantName: invariantTopic,
    },
    numberOfQuestions: statements.length,
    isD0: id === D0_QUIZ_ID,
    current: id === quizIdOf(call),
    quizQuestions: statements.map(({ id: questionId, area, statement, tip, starters }) => {
      const answer = quizAnswer(call, id, questionId);
      return {
        id: questionId,
        question: statement,
        contentTopic: area && { name: area.name },
        area: answer.area,
        userAnswer: answer.userResponse,
        partnerAnswer: answer.partnerResponse,
        userAnswerEdited: answer.userResponseEdited,
        partnerAnswerEdited: answer.partnerResponseEdited,
        expertTip: tip,
        conversationStarter: starters,
      };
    }),
    ...quizOutcome(call, id),
    viewed: answersOf(call, quizKey(id)).theirs?.viewed ?? false,
    bookmarked: isBookmarked(call.me, 'quiz', id),
  };
}

const score = z.number().int().min(1).max(5);

const Submission: z.ZodType<SendQuizRequest> = z.object({
  quizId: z.string(),
  responses: z.array(z.object({ questionId: z.string(), score })),
});

function statementIdsOf({ language }: Call, id: string): string[] {
  const quiz = quizIn(language, id);
  if (!quiz) throw new Refusal(404, 'There is no such quiz');
  return quiz.statements.map(statement => statement.id);
}

const reply = (call: Call, id: string): QuizAnswersReply => ({
  responses: statementIdsOf(call, id).map(statementId => quizAnswer(call, id, statementId)),
  ...quizOutcome(call, id),
});

export const quizRoutes = [
  route('GET', '/conversations/quiz/{id}', call => {
    const quiz = quizRecord(call, call.parameters.id);
    if (!quiz) throw new Refusal(404, 'There is no such quiz');
    return quiz;
  }),

  routeWithBody('POST', '/quiz', Submission, (call, { quizId, responses }) => {
    const choices = Object.fromEntries(responses.map(one => [one.questionId, `${one.score}`]));
    if (!statementIdsOf(call, quizId).every(id => id in choices))
      throw new Refusal(400, 'The quiz has more statements');
    storeAnswer(call, quizKey(quizId), { choices });
    return reply(call, quizId);
  }),

  route('GET', '/quiz/summary', () => ({})),

  routeWithBody('PATCH', '/quiz/{id}', View, (call): ViewReply => ({
    updated: viewAnswer(call, quizKey(call.parameters.id)),
  })),

  routeWithBody('PATCH', '/quiz/{quizId}/{questionId}', z.object({ score }), (call, body) => {
    const { quizId, questionId } = call.parameters;
    const { choices, changed = [] } = answersOf(call, quizKey(quizId)).mine ?? {};
    if (choices?.[questionId] === undefined) throw new Refusal(409, 'There is no answer to edit');
    storeAnswer(call, quizKey(quizId), {
      choices: { ...choices, [questionId]: `${body.score}` },
      changed: [...new Set([...changed, questionId])],
    });
    return reply(call, quizId);
  }),
];
