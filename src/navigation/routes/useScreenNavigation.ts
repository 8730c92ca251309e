import {
  CommonActions,
  StackActions,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
  useRoute,
} from '@react-navigation/native';
import { useMemo } from 'react';

import { accountDestinations } from './accountDestinations';
import { contentDestinations } from './contentDestinations';
import { coupleDestinations } from './coupleDestinations';
import { RouteNames, type RouteName } from './routeNames';
import type { RouteActions, RouteParams } from './routeParams';

type Navigation = NavigationProp<ParamListBase>;

/** Makes child navigators return to an existing entry too, instead of adding one. */
const popping = (child?: object) => (child && 'screen' in child ? { pop: true, ...child } : child);

const routeActions = (navigation: Navigation): RouteActions => ({
  navigate: (name, params?: object) =>
    navigation.dispatch(CommonActions.navigate(name, params, { pop: true })),
  push: (name, params?: object) => {
    navigation.dispatch(StackActions.push(name, params));
    // A push leaves a legal page open that covers its navigator. Navigating to the new screen closes it.
    navigation.dispatch(CommonActions.navigate(name, params));
  },
  replace: (name, params?: object) => navigation.dispatch(StackActions.replace(name, params)),
  navigateInside: (parent, child) =>
    navigation.dispatch(CommonActions.navigate(parent, popping(child), { pop: true })),
  navigateToTab: (screen, params) =>
    navigation.dispatch(
      CommonActions.navigate(RouteNames.Tabs, { screen, params: popping(params) }, { pop: true }),
    ),
});

const screenNavigation = (navigation: Navigation) => {
  const actions = routeActions(navigation);
  return {
    ...stackControl(navigation),
    ...contentDestinations(actions),
    ...coupleDestinations(actions),
    ...accountDestinations(actions),
  };
};

export type ScreenNavigation = ReturnType<typeof screenNavigation>;

/** Functions that open each screen, relative to the calling screen's navigator. */
export const useScreenNavigation = (): ScreenNavigation => {
  const navigation = useNavigation<Navigation>();
  return useMemo(() => screenNavigation(navigation), [navigation]);
};

const stackControl = (navigation: NavigationProp<ParamListBase>) => {
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  const popToTop = () => {
    const state = navigation.getState();
    if (state?.type === 'stack' && state.index > 0) navigation.dispatch(StackActions.popToTop());
  };
  /** Works at any depth of the stack. */
  const leaveStack = () => {
    popToTop();
    goBack();
  };
  /** A late reply must not close the screen that the user has opened since. */
  const whileFocused = (leave: () => void) => () => {
    if (navigation.isFocused()) leave();
  };
  return {
    goBack: whileFocused(goBack),
    pop: whileFocused(() => navigation.dispatch(StackActions.pop())),
    /** Back to the first screen of the current stack. */
    dismiss: whileFocused(popToTop),
    dismissStack: whileFocused(leaveStack),
    dismissAll: whileFocused(leaveStack),
  };
};

const NONE = {};

/** The parameters of the calling screen's route; an empty record when it has none. */
export const useParams = <Name extends RouteName>(): Partial<RouteParams[Name]> =>
  useRoute().params ?? NONE;

/** Changes parameters of the calling screen's route. In browsers they are part of the address, so a reload keeps them. */
export function useSetParams<Name extends RouteName>() {
  const navigation = useNavigation<Navigation>();
  return (params: Partial<RouteParams[Name]>) => navigation.setParams(params);
}
