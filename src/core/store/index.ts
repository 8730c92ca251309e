export { createPersistedStore } from './createPersistedStore';
export { DeferredActionType, type DeferredState } from './slices/deferredSlice';
export {
  useAppDispatch,
  useAppSelector,
  clearReduxStorage,
  persistor,
  store,
  type AppDispatch,
} from './store';
export { ReduxActions, type ModalManagerState } from './slices/modalManagerSlice';
export { ActionType, Event, type ModalQueueItem, type QueuedModal } from './slices/modalQueue';
export {
  NavigationOptionsActionType,
  type NavigationOptionsState,
} from './slices/navigationOptionsSlice';
export { ProfileActions } from './slices/profileSlice';
export {
  QuestionsDraftsActionType,
  type QuestionsDraftsState,
} from './slices/questionsDraftsSlice';
export { RatingsActions, type RatingsState } from './slices/ratingsSlice';
export { readPersistedState } from './persistedState';
export { FORGET_USER, type RootAction, type RootState } from './rootReducer';
export {
  StreakLocalActions,
  streakInitialState,
  type StreakLocalState,
} from './slices/streaksSlice';
