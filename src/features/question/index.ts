export { ConversationAuthor } from './ConversationAuthor';
export { DailyQuestionCard, type DailyQuestionCardProps } from './DailyQuestionCard';
export { DailyQuestionScreen } from './DailyQuestionScreen';
export { PLAY_BUTTON_HEIGHT, PlayButton } from './PlayButton';
export { QUESTION_NAVIGATOR_HEIGHT, QuestionNavigator } from './QuestionNavigator';
export { QuestionScreen, type QuestionScreenProps } from './QuestionScreen';
export { useShareQuestion } from './useShareQuestion';
