export { AuthApi, CrmApi, UserApi } from './accountApis';
export {
  AuthorsApi,
  CollectionApi,
  RecommendationsApi,
  TopicsApi,
  BookmarksApi,
  ExploreApi,
} from './libraryApis';
export {
  BadgeApi,
  ChallengeApi,
  ConnectionMeterApi,
  CouplesApi,
  NudgeApi,
  SpecialDateApi,
  StreaksApi,
  PairingApi,
} from './coupleApis';
export { ChatApi, ConversationsApi } from './conversationApis';
export { CoupleGamesApi, QuizzesApi, TipsApi } from './activityApis';
export { FeedbackApi, RatingsApi, SummaryApi, TodayApi, ShareApi } from './todayApis';
export { ProfileApi, UserImagesApi } from './profileApis';
export { QuestionPacksApi, QuestionsApi } from './questionApis';
