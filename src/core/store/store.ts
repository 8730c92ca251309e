import { useDispatch, useSelector } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk, type ThunkDispatch } from 'redux-thunk';

import {
  onOtherTabsState,
  reduxStorage,
  PERSISTED_SLICES,
  readPersistedState,
  writePersistedState,
} from './persistedState';
import {
  ADOPT_SLICES,
  initialState,
  rootReducer,
  type RootAction,
  type RootState,
} from './rootReducer';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

export const { store, persistor } = createPersistedStore(rootReducer);

export type AppDispatch = typeof store.dispatch;

/** Deletes the persisted state. Nothing is written any more until the app restarts. */
export function clearReduxStorage() {
  persistor.pause();
  reduxStorage.clear();
}

/** A store that starts with the persisted state and writes each change of it immediately. */
export function createPersistedStore(reducer: typeof rootReducer) {
  const store = createStore(
    reducer,
    { ...initialState, ...readPersistedState() },
    applyMiddleware<ThunkDispatch<RootState, undefined, RootAction>>(thunk),
  );

  let written = store.getState();
  writePersistedState(written, PERSISTED_SLICES);
  const pause = store.subscribe(() => {
    const state = store.getState();
    const changed = PERSISTED_SLICES.filter(slice => state[slice] !== written[slice]);
    if (!changed.length) return;
    written = state;
    writePersistedState(state, changed);
  });

  // Each tab has a refreshed profile of its own. All the rest exists only on this device.
  onOtherTabsState(({ profile, ...slices }) => {
    if (profile?.userId !== store.getState().profile.userId) return;
    // Writing them back could undo what the other tab writes right now.
    written = { ...written, ...slices };
    store.dispatch({ type: ADOPT_SLICES, payload: slices });
  });

  return { store, persistor: { pause } };
}
