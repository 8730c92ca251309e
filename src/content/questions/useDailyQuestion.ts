import { useCallback, useEffect, useRef, useState } from 'react';

import { QuestionsApi } from '@/core/api';
import { useEffectEvent } from '@/lib/hooks';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useModalManagerTriggers } from '@/navigation/postActivity';

import { useBookmark } from '../bookmarks';
import { useChangeItem, useItem, useRefreshItem } from '../copies';
import { useIncrementSummary } from '../summary';
import { answerChanges } from './answerChanges';
import { useDraft } from './useDraft';

/** Without an id today's question, which stays the same one over midnight until the screen closes. */
function useQuestion(id?: string) {
  const [todaysId, setTodaysId] = useState<string>();
  const query = useItem('question', id ?? todaysId);
  const { item, isValidating } = query;
  // A copy under "today" can be yesterday's, as long as it isn't fetched again.
  if (!id && !todaysId && item && !isValidating) setTodaysId(item.id);
  const question = id || todaysId ? item : undefined;
  return { ...query, question, isLoading: !question && !query.error };
}

/** Reading a question tells the partner that their answer was seen, unless `marksViewed` is false. */
export function useDailyQuestion(id?: string, { marksViewed = true } = {}) {
  const { question, error, isLoading, isValidating, refresh } = useQuestion(id);
  const questionId = question?.id;
  const changeItem = useChangeItem();
  const refreshItem = useRefreshItem();
  const incrementSummary = useIncrementSummary();
  const { removeDraftById } = useDraft();
  const { questionCompleted } = useModalManagerTriggers();

  const isMarked = useRef(false);
  const markViewed = useEffectEvent((viewedId: string) => {
    isMarked.current = true;
    void changeItem('question', viewedId, {
      to: answerChanges.view,
      send: () => QuestionsApi.view(viewedId),
    });
  });
  const isNew = marksViewed && !isValidating && question?.hasNonViewedAnswer;
  useEffect(() => {
    if (isNew && questionId && !isMarked.current) markViewed(questionId);
  }, [isNew, questionId]);

  const addAnswer = useCallback(
    async (text: string) => {
      if (!text || !questionId) return;
      const { success } = await changeItem('question', questionId, {
        to: answerChanges.answer(text, new Date()),
        send: () => QuestionsApi.reply(questionId, text),
        source: 'daily_question_answer',
      });
      // Brings the partner's answer, or tells that the user's has arrived although its reply was lost.
      void refreshItem('question', questionId);
      if (!success) return;
      incrementSummary('userQuestionCount');
      removeDraftById(questionId);
      void questionCompleted();
    },
    [questionId, changeItem, refreshItem, incrementSummary, removeDraftById, questionCompleted],
  );

  const addReaction = useCallback(
    async (reaction: string) => {
      if (!questionId) return;
      await changeItem('question', questionId, {
        to: answerChanges.react(reaction),
        send: () => QuestionsApi.react(questionId, reaction),
        source: 'daily_question_reaction',
      });
    },
    [questionId, changeItem],
  );

  /** Whether the edit was stored; it's for the caller to tell the user when not. */
  const editQuestionAnswer = useCallback(
    async (text: string) => {
      if (!questionId) return false;
      const { success } = await changeItem('question', questionId, {
        to: answerChanges.edit(text),
        send: () => QuestionsApi.edit(questionId, text),
      });
      return success;
    },
    [questionId, changeItem],
  );

  const toggleBookmark = useBookmark();
  const showErrorAlert = useShowErrorAlert();
  const bookmark = useCallback(async () => {
    if (!question) return { success: false };
    const { bookmarked } = question;
    const result = await toggleBookmark({ item: question, itemType: 'question', bookmarked });
    if (result.error) showErrorAlert({ source: 'daily_question', error: result.error });
    return result;
  }, [question, toggleBookmark, showErrorAlert]);

  return {
    question,
    error,
    loading: isLoading,
    refresh,
    addAnswer,
    addReaction,
    editQuestionAnswer,
    bookmark,
  };
}
