export {
  createPersistedStore,
  useAppDispatch,
  useAppSelector,
  clearReduxStorage,
  persistor,
  store,
  type AppDispatch,
} from './store';
export {
  DeferredActionType,
  type DeferredState,
  NavigationOptionsActionType,
  type NavigationOptionsState,
} from './slices/deviceSlices';
export {
  ReduxActions,
  ActionType,
  Event,
  isOutdated,
  type ModalQueueItem,
  type QueuedModal,
} from './slices/modalManagerSlice';
export { ProfileActions, profileSlice } from './slices/profileSlice';
export { QuestionsDraftsActionType, RatingsActions } from './slices/conversationSlices';
export { onOtherTabsState, readPersistedState } from './persistedState';
export { FORGET_USER, type RootAction, type RootState } from './rootReducer';
export {
  StreakLocalActions,
  streakInitialState,
  type StreakLocalState,
} from './slices/streaksSlice';
