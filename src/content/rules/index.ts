export * from './answerStates';
export * from './domain';
export * from './equality';
export { useTrackData } from './useTrackData';
