import { useMemo } from 'react';

import {
  ConversationType,
  type ConversationItem,
  type CoupleGameRecord,
  type ExerciseRecord,
  type Guide,
  type PackQuestionRecord,
  type QuestionRecord,
  type QuizRecord,
} from '@contract/content';

import {
  getAnswers,
  getExerciseState,
  getQuestionState,
  getQuizState,
  type ConversationAnswerState,
} from './answerStates';
import { useGetIsGuidedConversation, useGetIsGuidedPack } from './domain';

/** A conversation's properties for analytics, on all screens that show one. */
interface TrackData {
  conversation_id: string;
  type: string;
  name: string;
  answered: boolean;
  complete: boolean;
  relationship_area?: string;
  source?: string;
  daily?: boolean;
  topic?: string;
  state?: ConversationAnswerState;
  guided?: boolean;
  guided_expert?: string;
}

type IsGuided = (item?: { guide?: Guide }) => boolean;

const guidance = (item: { guide?: Guide }, isGuided: IsGuided) =>
  isGuided(item) ? { guided: true, guided_expert: item.guide?.author.name } : { guided: false };

/** The names are those of the service's own language, the same for every user. */
function describe(
  item: ConversationItem,
  type: ConversationType,
  isGuidedConversation: IsGuided,
  isGuidedPack: IsGuided,
) {
  switch (type) {
    case ConversationType.question: {
      const question = item as QuestionRecord;
      return {
        type,
        name: question.invariantQuestion,
        relationship_area: question.topics?.[0]?.invariantName,
        daily: question.current,
        state: getQuestionState(question),
        ...guidance(question, isGuidedConversation),
      };
    }
    case ConversationType.pack_question: {
      const question = item as PackQuestionRecord;
      return {
        type,
        name: question.invariantQuestion,
        relationship_area: question.topics?.[0]?.invariantName,
        daily: false,
        ...guidance(question, isGuidedPack),
      };
    }
    case ConversationType.quiz: {
      const quiz = item as QuizRecord;
      const { user, partner } = getAnswers(quiz, type);
      const topic = quiz.contentTopic?.invariantName;
      return {
        type,
        name: quiz.invariantHeading,
        relationship_area: topic,
        topic,
        daily: quiz.current,
        state: getQuizState(user, partner),
      };
    }
    case ConversationType.tip: {
      const tip = item as ExerciseRecord;
      const topic = tip.topics?.[0]?.invariantName;
      return {
        type,
        name: tip.invariantTitle,
        relationship_area: topic,
        topic,
        daily: false,
        state: getExerciseState(tip.status),
      };
    }
    case ConversationType.game: {
      const game = item as CoupleGameRecord;
      return {
        type: 'couple_game',
        name: game.invariantTitle,
        relationship_area: game.topic?.invariantName,
      };
    }
    default:
      return undefined;
  }
}

/** The properties of the event "conversation_opened"; undefined while there is no item. */
export function useTrackData(
  { item, type }: { item?: ConversationItem; type: ConversationType },
  source?: string,
): TrackData | undefined {
  const isGuidedConversation = useGetIsGuidedConversation();
  const isGuidedPack = useGetIsGuidedPack();
  return useMemo(() => {
    const description = item && describe(item, type, isGuidedConversation, isGuidedPack);
    if (!item || !description) return undefined;
    const { user, partner } = getAnswers(item, type);
    return {
      conversation_id: item.id,
      answered: user,
      complete: user && partner,
      source,
      ...description,
    };
  }, [item, type, source, isGuidedConversation, isGuidedPack]);
}
