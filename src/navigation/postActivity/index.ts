export type { FindFollowUp, FollowUps, StartBanner } from './useHandleModalManagerEvent';
export { ModalManager } from './ModalManager';
export {
  enqueueAction,
  popAction,
  updateProcessing,
  useModalManagerAction,
  processUpdatedChallenge,
} from './useModalManagerAction';
export { PostActivityProvider, useModalManagerTriggers } from './PostActivityProvider';
export { useMeterEvents } from './useMeterEvents';
export { useCelebration } from './useCelebration';
