export type { FindFollowUp, FollowUps, StartBanner } from './followUps';
export { ModalManager } from './ModalManager';
export { enqueueAction, popAction, updateProcessing } from './modalManagerActions';
export { PostActivityProvider } from './PostActivityProvider';
export { processUpdatedChallenge } from './processUpdatedChallenge';
export { useMeterEvents } from './useMeterEvents';
export { useModalManagerAction } from './useModalManagerAction';
export { useModalManagerTriggers } from './useModalManagerTriggers';
