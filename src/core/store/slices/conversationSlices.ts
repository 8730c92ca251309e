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
interface QuestionsDraftsState {
  drafts: Record<string, string>;
}

const noDrafts: QuestionsDraftsState = { drafts: {} };

export function questionsDraftsSlice(
  state = noDrafts,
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

export const RatingsActions = { ADD_RATING: 'RatingsActions.ADD' } as const;

interface RatingsAction {
  type: typeof RatingsActions.ADD_RATING;
  payload: { id: string; value: unknown };
}

interface RatingsState {
  ratings: Record<string, unknown>;
}

const noRatings: RatingsState = { ratings: {} };

export function ratingsSlice(state = noRatings, action: RatingsAction): RatingsState {
  if (action.type !== RatingsActions.ADD_RATING) return state;
  const { id, value } = action.payload;
  return { ...state, ratings: { ...state.ratings, [id]: value } };
}
