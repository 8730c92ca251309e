import type { ExploreCategory, SegmentedControlTabs } from '@contract/content';
import type { ProfileImage } from '@contract/profile';

import type { RouteName, RouteNames } from './routeNames';

/** A short name of what opened a screen, such as "push" or "settings". */
interface Source {
  source?: string;
}

interface ConversationTab {
  tab?: SegmentedControlTabs;
}

export enum ConnectionMeterOnboardingScreenPosition {
  First = 0,
  Second = 1,
  Third = 2,
}

export interface DeepLinkMeta {
  modal?: string;
}

/** Selects a question of a pack: pushes use its index, links its id. */
export interface PackQuestionTarget {
  index?: number;
  id?: string;
}

interface MeterPage {
  screen: ConnectionMeterOnboardingScreenPosition;
}

/** The routes that take parameters; every other route takes none. */
interface Described {
  DailyQuestion: Source & ConversationTab & { id?: string };
  QuizIntro: Source & { id?: string };
  Quiz: Source & { id: string };
  QuizResults: Source & ConversationTab & { id: string; isNew: boolean };
  DiscussionGuide: { id: string };
  QuestionDetails: { quizId: string; questionId: string };
  ExerciseScreen: Source & ConversationTab & { id: string };
  CoupleGame: Source & ConversationTab & { coupleGameId: string };
  QuestionPack: Source & { packId: string };
  PackQuestions: Source & ConversationTab & PackQuestionTarget & { packId: string };
  CollectionDetail: { collectionId: string };
  ExploreTab: { view?: 'search' };
  ExploreCategory: { categoryId: string; category: ExploreCategory; customName: string };
  Expert: { id: string };
  Challenge: Source;
  ConnectionMeterOnboardingFirst: MeterPage;
  ConnectionMeterOnboardingSecond: MeterPage;
  ConnectionMeterOnboardingThird: MeterPage;
  Today: { deepLinkMeta?: DeepLinkMeta };
  Us: { tab?: UsTabName };
  Pairing: Source & { pairingCode?: string };
  Login: Source & { hideCloseButton?: boolean };
  CreateAccount: Source;
  PhotoDetail: { photo: ProfileImage };
  DailyQuestionSharing: { questionId: string };
  CoupleGameSharing: { gameId: string };
  AnniversarySharing: Source;
  SetAnniversary: Source;
  AddSpecialDate: Source;
  AddOtherSpecialDate: Source & { specialDateId?: string };
  AddOtherBirthday: Source & { specialDateId?: string };
  AllSpecialDates: Source;
  SwitchLanguage: Source;
  AboutYouForm: Source;
  AboutYourRelationshipForm: Source;
  BiometricsSplash: Source;
}

export type UsTabName = 'profile' | 'activity';

export type RouteParams = {
  [Name in RouteName]: Name extends keyof Described ? Described[Name] : object;
};

/** A route inside a child navigator. With `initial: false` that navigator's first screen stays below it. */
type ChildTarget = {
  [Name in RouteName]: { screen: Name; params?: RouteParams[Name]; initial?: boolean };
}[RouteName];

type TabName = (typeof RouteNames)['TodayStack' | 'ExploreStack' | 'DiscussStack' | 'UsStack'];

type Arguments<Name extends RouteName> = object extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

/** The ways to open a screen. */
export interface RouteActions {
  /** Returns to the route if it is already in the stack, with new parameters. Otherwise adds it. */
  navigate: <Name extends RouteName>(...args: Arguments<Name>) => void;
  /** Always adds an entry. */
  push: <Name extends RouteName>(...args: Arguments<Name>) => void;
  /** Replaces the current entry. */
  replace: <Name extends RouteName>(...args: Arguments<Name>) => void;
  /** Shows a screen of a stack that is itself a route. */
  navigateInside: (parent: RouteName, child: ChildTarget) => void;
  /** Shows a tab and closes everything above the tabs. `child` is a screen in the tab's own stack. */
  navigateToTab: <Name extends TabName>(
    tab: Name,
    params?: RouteParams[Name] | ChildTarget,
  ) => void;
}
