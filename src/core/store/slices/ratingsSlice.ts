export const RatingsActions = { ADD_RATING: 'RatingsActions.ADD' } as const;

interface RatingsAction {
  type: typeof RatingsActions.ADD_RATING;
  payload: { id: string; value: unknown };
}

export interface RatingsState {
  ratings: Record<string, unknown>;
}

const initialState: RatingsState = { ratings: {} };

export function ratingsSlice(state = initialState, action: RatingsAction): RatingsState {
  if (action.type !== RatingsActions.ADD_RATING) return state;
  const { id, value } = action.payload;
  return { ...state, ratings: { ...state.ratings, [id]: value } };
}
