export type { FindFollowUp, FollowUps, StartBanner } from './followUps';
export { ModalManager } from './ModalManager';
export {
  enqueueAction,
  popAction,
  updateProcessing,
  useModalManagerAction,
} from './useModalManagerAction';
export { PostActivityProvider } from './PostActivityProvider';
export { processUpdatedChallenge } from './processUpdatedChallenge';
export { useMeterEvents } from './useMeterEvents';
export { useModalManagerTriggers } from './useModalManagerTriggers';
