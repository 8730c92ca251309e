export { ExerciseCard } from './ExerciseCard';
