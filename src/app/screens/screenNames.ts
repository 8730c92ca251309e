import { RouteNames, type RouteName } from '@/navigation/routes/routeNames';

/** Route names without a screen of their own: navigators, and names that aren't used. */
const OTHERS = [
  RouteNames.App,
  RouteNames.Tabs,
  RouteNames.ExploreStack,
  RouteNames.DiscussStack,
  RouteNames.Settings,
  RouteNames.SpecialDatesStack,
  RouteNames.ConnectionMeterOnboardingStack,
  RouteNames.QuizDiscussion,
  RouteNames.ChatTab,
  RouteNames.SettingsDrawer,
  RouteNames.BiometricsSplash,
  RouteNames.Notifications,
  RouteNames.Profile,
  // The onboarding brings a stack of its own with these two.
  RouteNames.Onboarding,
  RouteNames.ResetPassword,
] as const;

export type ScreenName = Exclude<RouteName, (typeof OTHERS)[number]>;

export const screenNames = Object.values(RouteNames).filter(
  (name): name is ScreenName => !(OTHERS as readonly RouteName[]).includes(name),
);
