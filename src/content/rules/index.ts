export * from './answerStates';
export * from './itemTypes';
export * from './coupleChat';
export * from './daysFromNow';
export * from './equality';
export * from './feedbackOptions';
export * from './guided';
export * from './sanitiseProfile';
export { useTrackData, type TrackData } from './useTrackData';
