import { store } from '@/core/store';
import { RouteNames, type RouteName } from '@/navigation/routes/routeNames';
import type { ProfileImage } from '@contract/profile';

import {
  CARDS,
  FEATURE_STACKS,
  isStack,
  MODALS,
  TABS,
  TRANSPARENT_MODALS,
} from '../navigators/routeTree';

interface Screens {
  [name: string]: { path: string; initialRouteName?: string; screens?: Screens };
}

const toBoolean = (text: string) => text === 'true';

const PHOTOS = ['userImg', 'partnerImg', 'coupleImg'] as const;

/**
 * Anybody can open a photo whose `url` they know, and a page's address stays in the browser's history. So it only has
 * the name of the photo's field in the profile.
 */
export const photoNames = {
  parse(name: string) {
    const field = PHOTOS.find(known => known === name);
    return field && store.getState().profile[field];
  },
  stringify(photo?: ProfileImage) {
    const { profile } = store.getState();
    return PHOTOS.find(field => photo && profile[field]?.url === photo.url) ?? '';
  },
};

/** Parameters are texts unless they are listed here. */
const parse = {
  tab: (text: string) => (Number.isNaN(Number(text)) ? text : Number(text)),
  index: Number,
  screen: Number,
  isNew: toBoolean,
  hideCloseButton: toBoolean,
  photo: photoNames.parse,
  deepLinkMeta: JSON.parse,
};
const stringify = { photo: photoNames.stringify, deepLinkMeta: JSON.stringify };

/** "QuizResults" is found at "quiz-results", "ExerciseScreen" at "exercise". */
export const pathOf = (name: string) =>
  name
    .replace(/(Screen|Stack|Group)$/, '')
    .replace(/\B[A-Z]/g, '-$&')
    .toLowerCase();

/** A navigator and its first screen have one address. */
const toScreens = (names: readonly RouteName[], first?: RouteName): Screens =>
  Object.fromEntries(names.map(name => [name, toScreen(name, name === first)]));

function toScreen(name: RouteName, isFirst: boolean) {
  const path = isFirst ? '' : pathOf(name);
  if (!isStack(name)) return { path, parse, stringify };
  const [first, ...others] = FEATURE_STACKS[name];
  return { path, initialRouteName: first, screens: toScreens([first, ...others], first) };
}

const tabs = toScreens(TABS, TABS[0]);

/** Whether a screen inside a tab has this address. */
export const isTab = (pathname: string) =>
  Object.values(tabs).some(({ path }) => path === pathname.split('/')[1]);

const appScreens: Screens = {
  [RouteNames.Tabs]: { path: '', screens: tabs },
  ...toScreens([...CARDS, ...MODALS, ...TRANSPARENT_MODALS]),
};

/** The addresses of all screens. `first` is the route below a legal page when the app starts on one. */
export const paths = (first: 'AppWithDrawer' | typeof RouteNames.AppOnboarding) => ({
  initialRouteName: first,
  screens: {
    AppWithDrawer: { path: '', initialRouteName: RouteNames.Tabs, screens: appScreens },
    [RouteNames.AppOnboarding]: {
      path: 'welcome',
      initialRouteName: RouteNames.Onboarding,
      screens: toScreens([RouteNames.Onboarding, RouteNames.ResetPassword], RouteNames.Onboarding),
    },
    ...toScreens([RouteNames.TermsAndConditions, RouteNames.PrivacyPolicy]),
  },
});
