import { RouteNames } from '@/navigation/routes';
import {
  modalOptions,
  stackNavigator,
  stackOptions,
  transparentModalOptions,
} from '@/navigation/stacks';

import { AppProviders } from '../providers/AppProviders';
import type { ScreenName } from '../screens/screenNames';
import { screenOf } from '../screens/screenOf';

import {
  ConnectionMeterOnboardingStack,
  QuizDiscussionStack,
  SettingsStack,
  SpecialDatesStack,
} from './featureStacks';
import { MainTabs } from './MainTabs';

const Stack = stackNavigator();

const CARDS = [
  RouteNames.Tabs,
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
];

const MODALS = [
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
];

const TRANSPARENT_MODALS = [
  RouteNames.CoupleGameSharing,
  RouteNames.CoupleActivitySharing,
  RouteNames.AnniversarySharing,
];

/** The routes that show a stack or the tabs. */
const NAVIGATORS = {
  [RouteNames.Tabs]: MainTabs,
  [RouteNames.Settings]: SettingsStack,
  [RouteNames.SpecialDatesStack]: SpecialDatesStack,
  [RouteNames.ConnectionMeterOnboardingStack]: ConnectionMeterOnboardingStack,
  [RouteNames.QuizDiscussion]: QuizDiscussionStack,
};

const componentOf = (name: ScreenName | keyof typeof NAVIGATORS) =>
  name in NAVIGATORS ? NAVIGATORS[name as keyof typeof NAVIGATORS] : screenOf(name as ScreenName);

const toScreen = (name: Parameters<typeof componentOf>[0]) => (
  <Stack.Screen key={name} name={name} getComponent={() => componentOf(name)} />
);

/** Every screen of a signed-in user. */
export function AppStack() {
  return (
    <AppProviders>
      <Stack.Navigator screenOptions={stackOptions}>
        {CARDS.map(toScreen)}
        <Stack.Group screenOptions={modalOptions}>{MODALS.map(toScreen)}</Stack.Group>
        <Stack.Group screenOptions={{ ...modalOptions, ...transparentModalOptions }}>
          {TRANSPARENT_MODALS.map(toScreen)}
        </Stack.Group>
      </Stack.Navigator>
    </AppProviders>
  );
}
