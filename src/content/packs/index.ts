export { progressOf } from './packRules';
export { useQuestionPack, type PackActions } from './useQuestionPack';
export { useQuestionPacks } from './useQuestionPacks';
export { usePackEvent } from './useTrackPackAnswered';
