export { answerChanges } from './answerChanges';
export { useDailyQuestion } from './useDailyQuestion';
export { useDraft } from './useDraft';
