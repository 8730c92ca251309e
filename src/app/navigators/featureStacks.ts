import { RouteNames } from '@/navigation/routes';

import { makeStack } from './makeStack';

export const ExploreStack = makeStack([RouteNames.ExploreTab, RouteNames.ExploreCategory]);

export const DiscussStack = makeStack([RouteNames.DiscussTab, RouteNames.BookmarksScreen]);

export const SpecialDatesStack = makeStack([
  RouteNames.AddSpecialDate,
  RouteNames.SetAnniversary,
  RouteNames.AddOtherSpecialDate,
  RouteNames.AddOtherBirthday,
]);

export const ConnectionMeterOnboardingStack = makeStack([
  RouteNames.ConnectionMeterOnboardingFirst,
  RouteNames.ConnectionMeterOnboardingSecond,
  RouteNames.ConnectionMeterOnboardingThird,
]);

export const QuizDiscussionStack = makeStack([
  RouteNames.DiscussionGuide,
  RouteNames.QuestionDetails,
]);

export const SettingsStack = makeStack([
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
]);
