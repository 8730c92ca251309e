export interface ExerciseRequest {
  exerciseId: string;
}
export interface AnswerExerciseRequest {
  optionId: string;
}
