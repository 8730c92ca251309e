export { AuthApi } from './AuthApi';
export { AuthorsApi, CollectionApi, RecommendationsApi, TopicsApi } from './libraryApis';
export {
  BadgeApi,
  ChallengeApi,
  ConnectionMeterApi,
  CouplesApi,
  NudgeApi,
  SpecialDateApi,
  StreaksApi,
} from './coupleApis';
export { BookmarksApi } from './BookmarksApi';
export { ChatApi } from './ChatApi';
export { ConversationsApi } from './ConversationsApi';
export { CoupleGamesApi } from './CoupleGamesApi';
export { ExploreApi } from './ExploreApi';
export { CrmApi } from './CrmApi';
export { FeedbackApi, RatingsApi, SummaryApi, TodayApi } from './todayApis';
export { PairingApi } from './PairingApi';
export { ProfileApi } from './ProfileApi';
export { QuestionPacksApi } from './QuestionPacksApi';
export { QuestionsApi } from './QuestionsApi';
export { QuizzesApi } from './QuizzesApi';
export { ShareApi } from './ShareApi';
export { TipsApi } from './TipsApi';
export { UserApi } from './UserApi';
export { UserImagesApi } from './UserImagesApi';
