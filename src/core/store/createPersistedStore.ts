import { configureStore } from '@reduxjs/toolkit';

import { dev } from '@/lib/config';

import { PERSISTED_SLICES } from './migrations';
import { readPersistedState, writePersistedState } from './persistedState';
import { initialState, type rootReducer as RootReducer } from './rootReducer';

/** The store starts with what the last run left and writes every change of it at once. */
export function createPersistedStore(rootReducer: typeof RootReducer) {
  const store = configureStore({
    reducer: rootReducer,
    preloadedState: { ...initialState, ...readPersistedState() },
    devTools: dev(),
    // The queued modals carry callbacks, which is fine: they are never stored.
    middleware: defaults => defaults({ serializableCheck: false }),
  });

  let written = store.getState();
  writePersistedState(written);
  const pause = store.subscribe(() => {
    const state = store.getState();
    if (PERSISTED_SLICES.every(slice => state[slice] === written[slice])) return;
    written = state;
    writePersistedState(state);
  });

  return { store, persistor: { pause } };
}
