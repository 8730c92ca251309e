export { Exercise } from './Exercise';
export { ExerciseCard } from './ExerciseCard';
