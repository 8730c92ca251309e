export { D0QUIZ_PREFETCH, useEditQuizQuestionAnswer, useQuiz } from './useQuiz';
