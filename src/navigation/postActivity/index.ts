export type { FindFollowUp, FollowUps, StartBanner } from './useHandleModalManagerEvent';
export { ModalManager } from './ModalManager';
export {
  enqueueAction,
  popAction,
  updateProcessing,
  useModalManagerAction,
} from './useModalManagerAction';
export { processUpdatedChallenge } from './challengeProgress';
export { PostActivityProvider, useModalManagerTriggers } from './PostActivityProvider';
export { useMeterEvents } from './useMeterEvents';
export { useCelebration } from './useCelebration';
