export { CompleteQuizBanner } from './CompleteQuizBanner';
export { QuizIntro } from './QuizIntro';
export { QuizResults } from './results/QuizResults';
export { QuizScreen } from './flow/QuizScreen';
export { DiscussionGuide } from './guide/DiscussionGuide';
export { QuestionDetails } from './guide/QuestionDetails';
export { answerToIcon, areaToColor, satisfactionToIcon } from './AnswerFace';
export { PartnerQuizCard, type PartnerQuizCardProps } from './PartnerQuizCard';
