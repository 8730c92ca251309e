import type { ComponentType } from 'react';

import type { ScreenName } from './screenNames';

/** Loads a screen's code when the screen is first opened. */
export type LoadScreen = () => Promise<ComponentType>;

const meterOnboarding: LoadScreen = () =>
  import('@/features/meter').then(feature => feature.ConnectionMeterOnboardingScreen);

/** Which screen each route shows. */
export const screens: Record<ScreenName, LoadScreen> = {
  AboutYou: () => import('@/features/accounts').then(feature => feature.AboutYou),
  AboutYouForm: () => import('@/features/accounts').then(feature => feature.AboutYouForm),
  AboutYourRelationshipForm: () =>
    import('@/features/accounts').then(feature => feature.AboutYourRelationshipForm),
  AddOtherBirthday: () =>
    import('@/features/specialDates').then(feature => feature.AddOtherBirthday),
  AddOtherSpecialDate: () =>
    import('@/features/specialDates').then(feature => feature.AddOtherSpecialDate),
  AddSpecialDate: () => import('@/features/specialDates').then(feature => feature.AddSpecialDate),
  AllSpecialDates: () => import('@/features/specialDates').then(feature => feature.AllSpecialDates),
  AppOnboarding: () =>
    import('@/features/onboarding').then(feature => feature.OnboardingNavigation),
  BookmarksScreen: () => import('@/features/favourites').then(feature => feature.BookmarksScreen),
  Challenge: () => import('@/features/challenges').then(feature => feature.Challenge),
  CollectionDetail: () => import('@/features/explore').then(feature => feature.CollectionDetail),
  ComponentGallery: () => import('@/features/debug').then(feature => feature.ComponentGallery),
  ConversationPreferences: () =>
    import('@/features/recommendations').then(feature => feature.ConversationPreferencesScreen),
  CoupleChat: () => import('@/features/chat').then(feature => feature.CoupleChat),
  ConnectionMeterOnboardingFirst: meterOnboarding,
  ConnectionMeterOnboardingSecond: meterOnboarding,
  ConnectionMeterOnboardingThird: meterOnboarding,
  CoupleGame: () => import('@/features/games').then(feature => feature.CoupleGame),
  CreateAccount: () => import('@/features/accounts').then(feature => feature.CreateAccount),
  DailyQuestion: () => import('@/features/question').then(feature => feature.DailyQuestionScreen),
  ExerciseScreen: () => import('@/features/exercises').then(feature => feature.Exercise),
  DiscussionGuide: () => import('@/features/quizzes').then(feature => feature.DiscussionGuide),
  Expert: () => import('@/features/explore').then(feature => feature.Expert),
  ExploreCategory: () =>
    import('@/features/explore').then(feature => feature.ExploreCategoryScreen),
  ExploreTab: () => import('@/features/explore').then(feature => feature.ExploreTab),
  Kindora: () => import('@/features/explore').then(feature => feature.Kindora),
  DiscussStack: () => import('@/features/discuss').then(feature => feature.Discuss),
  Login: () => import('@/features/accounts').then(feature => feature.SessionExpiredLogin),
  PackQuestions: () => import('@/features/packs').then(feature => feature.PackQuestions),
  Pairing: () => import('@/features/pairing').then(feature => feature.ModalPairingSwiper),
  PhotoDetail: () => import('@/features/accounts').then(feature => feature.PhotoDetail),
  QuestionDetails: () => import('@/features/quizzes').then(feature => feature.QuestionDetails),
  Quiz: () => import('@/features/quizzes').then(feature => feature.QuizScreen),
  QuizIntro: () => import('@/features/quizzes').then(feature => feature.QuizIntro),
  QuizResults: () => import('@/features/quizzes').then(feature => feature.QuizResults),
  QuestionPack: () => import('@/features/packs').then(feature => feature.QuestionPack),
  QuestionPacks: () => import('@/features/packs').then(feature => feature.QuestionPacks),
  ScreenLock: () => import('@/features/screenLock').then(feature => feature.ScreenLock),
  SetAnniversary: () => import('@/features/specialDates').then(feature => feature.SetAnniversary),
  Today: () => import('@/features/today').then(feature => feature.TodayTab),
  Us: () => import('@/features/us').then(feature => feature.UsTab),
  AboutRelationshipInterests: () =>
    import('@/features/settings').then(feature => feature.AboutRelationshipInterests),
  AboutYourRelationship: () =>
    import('@/features/settings').then(feature => feature.AboutYourRelationship),
  AboutYourSituations: () =>
    import('@/features/settings').then(feature => feature.AboutYourSituations),
  AboutYourTopics: () => import('@/features/settings').then(feature => feature.AboutYourTopics),
  DeleteAccount: () => import('@/features/settings').then(feature => feature.DeleteAccount),
  GetInTouch: () => import('@/features/settings').then(feature => feature.GetInTouch),
  NotificationPreferences: () =>
    import('@/features/settings').then(feature => feature.NotificationPreferences),
  PrivacyPolicy: () => import('@/features/settings').then(feature => feature.PrivacyPolicy),
  SettingsMain: () => import('@/features/settings').then(feature => feature.SettingsMain),
  SettingsResetPassword: () => import('@/features/settings').then(feature => feature.ResetPassword),
  SwitchLanguage: () => import('@/features/settings').then(feature => feature.SwitchLanguage),
  TermsAndConditions: () =>
    import('@/features/settings').then(feature => feature.TermsAndConditions),
  AnniversarySharing: () => import('@/features/us').then(feature => feature.AnniversarySharing),
  CoupleActivitySharing: () =>
    import('@/features/us').then(feature => feature.CoupleActivitySharing),
  DailyQuestionSharing: () => import('@/features/us').then(feature => feature.DailyQuestionSharing),
  CoupleGameSharing: () => import('@/features/us').then(feature => feature.CoupleGameSharing),
};
