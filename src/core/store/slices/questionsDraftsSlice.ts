export const QuestionsDraftsActionType = {
  AddDraft: 'questionsDraft/addDraft',
  RemoveDraft: 'questionsDraft/removeDraft',
} as const;

type QuestionsDraftsAction =
  | {
      type: typeof QuestionsDraftsActionType.AddDraft;
      payload: { conversationId: string; message: string };
    }
  | { type: typeof QuestionsDraftsActionType.RemoveDraft; payload: { conversationId: string } };

/** Answers typed and not yet sent, by conversation. */
export interface QuestionsDraftsState {
  drafts: Record<string, string>;
}

const initialState: QuestionsDraftsState = { drafts: {} };

export function questionsDraftsSlice(
  state = initialState,
  action: QuestionsDraftsAction,
): QuestionsDraftsState {
  switch (action.type) {
    case QuestionsDraftsActionType.AddDraft: {
      const { conversationId, message } = action.payload;
      return { ...state, drafts: { ...state.drafts, [conversationId]: message } };
    }
    case QuestionsDraftsActionType.RemoveDraft: {
      const { [action.payload.conversationId]: _removed, ...drafts } = state.drafts;
      return { ...state, drafts };
    }
    default:
      return state;
  }
}
