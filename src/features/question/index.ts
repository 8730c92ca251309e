export { AnswerBar } from './AnswerEditor';
export { ConversationAuthor, PLAY_BUTTON_HEIGHT, PlayButton } from './GuidedQuestion';
export { DailyQuestionCard, type DailyQuestionCardProps } from './DailyQuestionCard';
export { DailyQuestionScreen } from './DailyQuestionScreen';
export { EvidenceModal } from './QuestionScreenHeader';
export { QUESTION_NAVIGATOR_HEIGHT, QuestionNavigator } from './QuestionNavigator';
export { QuestionAnswers } from './QuestionAnswers';
export { QuestionScreen, type QuestionScreenProps } from './QuestionScreen';
export { useShareQuestion } from './useShareQuestion';
