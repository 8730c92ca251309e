import {
  CommonActions,
  StackActions,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useMemo } from 'react';

import { accountDestinations } from './accountDestinations';
import { contentDestinations } from './contentDestinations';
import { coupleDestinations } from './coupleDestinations';
import type { RouteActions } from './routeActions';
import { RouteNames } from './routeNames';
import { stackControl } from './stackControl';

type Navigation = NavigationProp<ParamListBase>;

/** In a child navigator, too, the entry that is there shows again. */
const popping = (child?: object) => (child && 'screen' in child ? { pop: true, ...child } : child);

const routeActions = (navigation: Navigation): RouteActions => ({
  navigate: (name, params?: object) =>
    navigation.dispatch(CommonActions.navigate(name, params, { pop: true })),
  push: (name, params?: object) => navigation.dispatch(StackActions.push(name, params)),
  replace: (name, params?: object) => navigation.dispatch(StackActions.replace(name, params)),
  navigateInside: (parent, child) =>
    navigation.dispatch(CommonActions.navigate(parent, popping(child), { pop: true })),
  navigateToTab: (screen, params) =>
    navigation.dispatch(
      CommonActions.navigate(RouteNames.Tabs, { screen, params: popping(params) }, { pop: true }),
    ),
});

export const screenNavigation = (navigation: Navigation) => {
  const actions = routeActions(navigation);
  return {
    ...stackControl(navigation),
    ...contentDestinations(actions),
    ...coupleDestinations(actions),
    ...accountDestinations(actions),
  };
};

export type ScreenNavigation = ReturnType<typeof screenNavigation>;

/** One function for each destination, working from the navigator of the calling screen outwards. */
export const useScreenNavigation = (): ScreenNavigation => {
  const navigation = useNavigation<Navigation>();
  return useMemo(() => screenNavigation(navigation), [navigation]);
};
