export { getAnswers, getIsAnswered, isPartnerAnswerOpen } from './answerStates';
export {
  CONVERSATION_PREFERENCES_KEY,
  daysFromNow,
  GamesFeedbackOptions,
  isConversationType,
  isCoupleChat,
  isDailyQuestion,
  isTodayItemType,
  isValidRecommendation,
  QuestionsFeedbackOptions,
  QuestionsPackFeedbackOptions,
  QuizzesFeedbackOptions,
  sanitiseProfile,
  TipsFeedbackOptions,
  useGetIsGuidedConversation,
  useGetIsGuidedPack,
  type FeedbackOption,
} from './domain';
export {
  itemsAreEqual,
  packQuestionsAreEqual,
  packsAreEqual,
  propsAreEqual,
  questionPacksAreEqual,
  questionsAreEqual,
  quizzesAreEqual,
  valuesToKeysAreEqual,
} from './equality';
export { useTrackData } from './useTrackData';
