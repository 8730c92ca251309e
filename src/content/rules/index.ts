export * from './answerStates';
export * from './domain';
export * from './equality';
export { useTrackData, type TrackData } from './useTrackData';
