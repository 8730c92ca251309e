import { useCallback, useEffect, useRef } from 'react';

import { QuestionsApi } from '@/core/api';
import { confirmed, type ApiResult } from '@/core/requests';
import { QuestionsDraftsActionType, useAppDispatch, useAppSelector } from '@/core/store';
import { useEffectEvent } from '@/lib/hooks';
import { mapChanged, withChanged } from '@/lib/utils';
import { useModalManagerTriggers } from '@/navigation/postActivity';
import type { QuestionMessage, QuestionRecord } from '@contract/content';

import { useBookmarkButton } from './bookmarks';
import { useChangeItem, useIsChanging, useOpenedItem, useRefreshItem, verified } from './items';
import { useIncrementSummary } from './summary';

type Answered = Pick<QuestionRecord, 'messages' | 'hasUserAnswer'>;

/** Changes the messages of the user, or those of the partner. */
const withMessage =
  (isUser: boolean, changed: Partial<QuestionMessage>) =>
  ({ messages }: Answered) => ({
    messages: mapChanged(messages, message =>
      message.fromUser === isUser ? withChanged(message, changed) : message,
    ),
  });

/** How each action of the user changes a question, whether daily or from a pack. */
export const answerChanges = {
  answer: (text: string, now: Date) => ({
    scope: 'answer',
    to: ({ hasUserAnswer, messages }: Answered): Partial<Answered> =>
      hasUserAnswer
        ? {}
        : {
            hasUserAnswer: true,
            messages: [...messages, { text, fromUser: true, date: now.toISOString() }],
          },
  }),
  edit: (text: string) => ({ scope: 'edit', to: withMessage(true, { text, edited: true }) }),
  react: (reaction: string) => ({ scope: 'reaction', to: withMessage(false, { reaction }) }),
  view: {
    scope: 'viewed',
    to: (question: Answered) => ({
      hasNonViewedAnswer: false,
      ...withMessage(false, { viewed: true })(question),
    }),
  },
};

/** Whether the user's answer is still on its way to the service. */
export const useIsAnswerOnItsWay = (kind: 'question' | 'pack_question', id: string) =>
  useIsChanging(kind, id, 'answer');

export const isUsersAnswer = (text: string, { messages }: Answered) =>
  messages.some(one => one.fromUser && one.text === text);

const verifiedText = (request: Promise<ApiResult>, questionId: string, text: string) =>
  verified(request, 'question', questionId, question => isUsersAnswer(text, question));

/** A daily question. By default this also marks the partner's answer as seen; see `marksViewed`. */
export function useDailyQuestion(id?: string, { marksViewed = true } = {}) {
  const query = useOpenedItem('question', id);
  const { item: question, error, loading, isValidating, refresh } = query;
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
      to: () => ({ hasNonViewedAnswer: false }),
      send: () => confirmed(QuestionsApi.view(viewedId), ({ updated }) => updated),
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
        ...answerChanges.answer(text, new Date()),
        send: () => verifiedText(confirmed(QuestionsApi.reply(questionId, text)), questionId, text),
        source: 'daily_question_answer',
      });
      // Fetch the partner's answer.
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
        ...answerChanges.react(reaction),
        send: () => QuestionsApi.react(questionId, reaction),
        source: 'daily_question_reaction',
      });
    },
    [questionId, changeItem],
  );

  /** Resolves to whether the edit was stored. The caller shows the error if it wasn't. */
  const editQuestionAnswer = useCallback(
    async (text: string) => {
      if (!questionId) return false;
      const { success } = await changeItem('question', questionId, {
        ...answerChanges.edit(text),
        send: () => verifiedText(QuestionsApi.edit(questionId, text), questionId, text),
      });
      return success;
    },
    [questionId, changeItem],
  );

  const source = 'daily_question';
  const bookmark = useBookmarkButton({ item: question, itemType: 'question', source });

  return {
    question,
    error,
    loading,
    refresh,
    addAnswer,
    addReaction,
    editQuestionAnswer,
    bookmark,
  };
}

/** The text of an answer that wasn't sent yet. It is stored on the device until it is sent. */
export function useDraft(conversationId = '') {
  const dispatch = useAppDispatch();
  const draft = useAppSelector(state => state.questionsDrafts.drafts[conversationId]) ?? '';
  const addDraft = useCallback(
    (message: string) => {
      if (!conversationId) return;
      const payload = { message, conversationId };
      dispatch({ type: QuestionsDraftsActionType.AddDraft, payload });
    },
    [dispatch, conversationId],
  );
  const removeDraftById = useCallback(
    (id: string) =>
      void dispatch({
        type: QuestionsDraftsActionType.RemoveDraft,
        payload: { conversationId: id },
      }),
    [dispatch],
  );
  return { draft, addDraft, removeDraftById };
}
