import { createPersistedStore } from './createPersistedStore';
import { reduxStorage } from './reduxStorage';
import { rootReducer } from './rootReducer';

export const { store, persistor } = createPersistedStore(rootReducer);

export type AppDispatch = typeof store.dispatch;

/** Wipes what is stored for good: nothing is written any more until the app restarts. */
export function clearReduxStorage() {
  persistor.pause();
  reduxStorage.clear();
}
