import { combineReducers } from 'redux';

import { questionsDraftsSlice, ratingsSlice } from './slices/conversationSlices';
import { deferredSlice, navigationOptionsSlice } from './slices/deviceSlices';
import { modalManagerSlice } from './slices/modalManagerSlice';
import { profileSlice } from './slices/profileSlice';
import { streaksSlice } from './slices/streaksSlice';

const slices = combineReducers({
  profile: profileSlice,
  ratings: ratingsSlice,
  modalManager: modalManagerSlice,
  deferred: deferredSlice,
  navigationOptions: navigationOptionsSlice,
  streaks: streaksSlice,
  questionsDrafts: questionsDraftsSlice,
});

export type RootState = ReturnType<typeof slices>;

type SliceAction = Parameters<typeof slices>[1];

// Every slice answers an action that it doesn't know with its initial state.
export const initialState = slices(undefined, { type: 'store/start' } as unknown as SliceAction);

/** Another user has signed in: removes the former user's data, but keeps the device's. */
export const FORGET_USER = 'store/forgetUser';

/** Replaces whole slices by those of another tab. */
export const ADOPT_SLICES = 'store/adoptSlices';

export type RootAction =
  | SliceAction
  | { type: typeof FORGET_USER }
  | { type: typeof ADOPT_SLICES; payload: Partial<RootState> };

export function rootReducer(state = initialState, action: RootAction): RootState {
  if (action.type === ADOPT_SLICES) return { ...state, ...action.payload };
  if (action.type !== FORGET_USER) return slices(state, action);
  const { deferred, navigationOptions } = state;
  return { ...initialState, deferred, navigationOptions };
}
