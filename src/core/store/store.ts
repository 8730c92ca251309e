import { useDispatch, useSelector } from 'react-redux';

import { createPersistedStore } from './createPersistedStore';
import { reduxStorage } from './reduxStorage';
import { rootReducer, type RootState } from './rootReducer';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

export const { store, persistor } = createPersistedStore(rootReducer);

export type AppDispatch = typeof store.dispatch;

/** Wipes what is stored for good: nothing is written any more until the app restarts. */
export function clearReduxStorage() {
  persistor.pause();
  reduxStorage.clear();
}
