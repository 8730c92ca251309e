import { useCallback } from 'react';

import { QuestionsDraftsActionType, useAppDispatch, useAppSelector } from '@/core/store';

/** An answer that is typed and not yet sent. It outlives the app and ends with the answer. */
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
