import { RouteNames } from '@/navigation/routes/routeNames';

/** The tabs, in order. */
export const TABS = [
  RouteNames.TodayStack,
  RouteNames.ExploreStack,
  RouteNames.DiscussStack,
  RouteNames.UsStack,
] as const;

/** Routes that show a stack, each with its screens; it opens on the first. */
export const FEATURE_STACKS = {
  [RouteNames.ExploreStack]: [RouteNames.ExploreTab, RouteNames.ExploreCategory],
  [RouteNames.DiscussStack]: [RouteNames.DiscussTab, RouteNames.BookmarksScreen],
  [RouteNames.Settings]: [
    RouteNames.SettingsMain,
    RouteNames.AboutYou,
    RouteNames.AboutYourRelationship,
    RouteNames.GetInTouch,
    RouteNames.AboutRelationshipInterests,
    RouteNames.AboutYourTopics,
    RouteNames.AboutYourSituations,
    RouteNames.ScreenLock,
    RouteNames.SwitchLanguage,
    RouteNames.SettingsResetPassword,
    RouteNames.NotificationPreferences,
  ],
  [RouteNames.SpecialDatesStack]: [
    RouteNames.AddSpecialDate,
    RouteNames.SetAnniversary,
    RouteNames.AddOtherSpecialDate,
    RouteNames.AddOtherBirthday,
  ],
  [RouteNames.ConnectionMeterOnboardingStack]: [
    RouteNames.ConnectionMeterOnboardingFirst,
    RouteNames.ConnectionMeterOnboardingSecond,
    RouteNames.ConnectionMeterOnboardingThird,
  ],
  [RouteNames.QuizDiscussion]: [RouteNames.DiscussionGuide, RouteNames.QuestionDetails],
} as const;

export type StackName = keyof typeof FEATURE_STACKS;

export const isStack = (name: string): name is StackName => name in FEATURE_STACKS;

/** Everything that opens over the tabs. */
export const CARDS = [
  RouteNames.CoupleChat,
  RouteNames.ExerciseScreen,
  RouteNames.Settings,
  RouteNames.QuestionPack,
  RouteNames.QuestionPacks,
  RouteNames.CollectionDetail,
  RouteNames.CoupleGame,
  RouteNames.DailyQuestion,
  RouteNames.PackQuestions,
  RouteNames.QuizIntro,
  RouteNames.Quiz,
  RouteNames.Kindora,
  RouteNames.DeleteAccount,
  RouteNames.Challenge,
  RouteNames.AllSpecialDates,
] as const;

export const MODALS = [
  RouteNames.Login,
  RouteNames.Expert,
  RouteNames.Pairing,
  RouteNames.CreateAccount,
  RouteNames.PhotoDetail,
  RouteNames.SpecialDatesStack,
  RouteNames.ConnectionMeterOnboardingStack,
  RouteNames.DailyQuestionSharing,
  RouteNames.QuizResults,
  RouteNames.QuizDiscussion,
  RouteNames.ComponentGallery,
  RouteNames.AddSpecialDate,
  RouteNames.AboutYouForm,
  RouteNames.NotificationPreferences,
  RouteNames.AboutYourRelationshipForm,
  RouteNames.ConversationPreferences,
] as const;

/** The screen below these stays visible. */
export const TRANSPARENT_MODALS = [
  RouteNames.CoupleGameSharing,
  RouteNames.CoupleActivitySharing,
  RouteNames.AnniversarySharing,
] as const;
