export { useExercise } from './useExercise';
