import { useMemo, useCallback } from 'react';

import { useAnalytics } from '@/core/analytics';
import { QuestionPacksApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { confirmed, dataOf } from '@/core/requests';
import { useModalManagerTriggers } from '@/navigation/postActivity';
import type { QuestionPackRecord } from '@contract/content';
import type { PackQuestionWriteReply } from '@contract/questions';

import { useBookmarkButton } from '../bookmarks';
import { cacheKeys, useChangeItem, useFindItem, useItem, useRefreshItem, verified } from '../items';
import { answerChanges, isUsersAnswer, useDraft } from '../questions';
import { useGetIsGuidedPack } from '../rules';

const isDone = ({ success }: PackQuestionWriteReply) => success;

/** The user's actions on the questions of a pack. Each resolves to whether the service accepted it. */
function usePackActions(packId: string) {
  const changeItem = useChangeItem();
  const findItem = useFindItem();
  const refreshItem = useRefreshItem();
  const trackAnswered = useTrackPackAnswered();
  const { removeDraftById } = useDraft();
  const { packCompleted, packQuestionCompleted } = useModalManagerTriggers();

  return useMemo(() => {
    const change = async (id: string, options: Parameters<typeof changeItem<'pack_question'>>[2]) =>
      (await changeItem('pack_question', id, options)).success;
    const sendText = (send: typeof QuestionPacksApi.answer, questionId: string, text: string) =>
      verified(
        confirmed(send(packId, questionId, text), isDone),
        'question_pack',
        packId,
        ({ questions }) =>
          questions.some(question => question.id === questionId && isUsersAnswer(text, question)),
      );
    return {
      async addAnswer(questionId: string, message: string) {
        const isAccepted = await change(questionId, {
          ...answerChanges.answer(message, new Date()),
          send: () => sendText(QuestionPacksApi.answer, questionId, message),
          source: 'pack_question',
        });
        // This is the pack without pending answers, as the service may refuse those.
        const pack = findItem('question_pack', packId);
        // Fetch the partner's answer, which was hidden until now.
        void refreshItem('question_pack', packId);
        if (!isAccepted) return false;
        if (pack) trackAnswered(pack);
        removeDraftById(questionId);
        const isCompleted = pack && pack.answeredQuestions >= pack.totalQuestions;
        void (isCompleted ? packCompleted({ extraProps: { packId } }) : packQuestionCompleted());
        return true;
      },

      editUserAnswer: (questionId: string, text: string) =>
        change(questionId, {
          ...answerChanges.edit(text),
          send: () => sendText(QuestionPacksApi.editAnswer, questionId, text),
        }),

      addReaction: (questionId: string, reaction: string) =>
        change(questionId, {
          ...answerChanges.react(reaction),
          send: () => confirmed(QuestionPacksApi.reaction(packId, questionId, reaction), isDone),
          source: 'pack_question_reaction',
        }),

      /**
       * Marks the partner's answer as seen. In the cache it stays marked even if the request fails, as an
       * immediate retry would only fail again.
       */
      viewQuestion: (questionId: string) =>
        change(questionId, {
          ...answerChanges.view,
          send: () => QuestionPacksApi.viewQuestion(questionId).then(() => ({})),
        }),
    };
  }, [
    packId,
    changeItem,
    findItem,
    refreshItem,
    trackAnswered,
    removeDraftById,
    packCompleted,
    packQuestionCompleted,
  ]);
}

export type PackActions = ReturnType<typeof usePackActions>;

/** A pack with its questions. */
export function useQuestionPack(packId: string) {
  const { item: questionPack, ...query } = useItem('question_pack', packId);
  const bookmarkPack = useBookmarkButton({
    item: questionPack,
    itemType: 'question_pack',
    source: 'question_pack',
  });
  return { questionPack, ...query, ...usePackActions(packId), bookmarkPack };
}

const fetchPacks = () => dataOf(QuestionPacksApi.all(), ({ packs }) => packs);

export const useQuestionPacks = () => useApi(cacheKeys.questionPacks, fetchPacks);

/** A pack's properties for analytics. */
export function usePackEvent() {
  const getIsGuided = useGetIsGuidedPack();
  return useCallback(
    (pack: QuestionPackRecord) => {
      const guided = getIsGuided(pack);
      return {
        id: pack.id,
        name: pack.invariantTitle,
        guided,
        ...(guided && { guided_expert: pack.guide?.author.name }),
      };
    },
    [getIsGuided],
  );
}

/** Tracks the first and the last answer to a pack, with the pack's new state. */
function useTrackPackAnswered() {
  const analytics = useAnalytics();
  const describe = usePackEvent();
  return useCallback(
    (pack: QuestionPackRecord) => {
      const { answeredQuestions, totalQuestions } = pack;
      if (answeredQuestions === 1) analytics.track('pack_started', describe(pack));
      else if (answeredQuestions === totalQuestions)
        analytics.track('pack_answered', describe(pack));
    },
    [analytics, describe],
  );
}
