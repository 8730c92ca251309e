import { ConversationType, ResponseArea } from '../../../contract/contentEnums';
import type { QuizOutcome, QuizRecord, QuizAnswerResult } from '../../../contract/quizzes';
import { D0_QUIZ_ID, GENERAL_TOPIC_ID } from '../../../src/lib/config/contentIds';
import { quizIn } from '../../content/quiz';
import type { Call } from '../../http/Call';
import { contentImage } from '../../pictures/contentImage';
import { answersOf, conversationKey } from '../../state/answers';
import { isBookmarked } from '../../state/bookmarks';
import type { Answer } from '../../state/Couple';
import { quizIdOf } from './ofTheWeek';

export const quizKey = (id: string) => conversationKey(ConversationType.quiz, id);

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

export function quizOutcome(call: Call, id: string): QuizOutcome {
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
export function quizAnswer(call: Call, id: string, questionId: string): QuizAnswerResult {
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
