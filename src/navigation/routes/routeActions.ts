import type { RouteName, RouteNames } from './routeNames';
import type { RouteParams } from './routeParams';

/** Opens a route inside a child navigator; `initial: false` keeps that navigator's first screen beneath. */
type ChildTarget = {
  [Name in RouteName]: { screen: Name; params?: RouteParams[Name]; initial?: boolean };
}[RouteName];

type TabName = (typeof RouteNames)['TodayStack' | 'ExploreStack' | 'DiscussStack' | 'UsStack'];

type Arguments<Name extends RouteName> = object extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

/** The three ways of opening a screen. */
export interface RouteActions {
  /** Shows the entry that the stack already holds, with the new parameters, or adds one. */
  navigate: <Name extends RouteName>(...args: Arguments<Name>) => void;
  /** Always adds an entry. */
  push: <Name extends RouteName>(...args: Arguments<Name>) => void;
  /** Puts the route in place of the current entry. */
  replace: <Name extends RouteName>(...args: Arguments<Name>) => void;
  /** Shows a screen of a stack that is itself a route. */
  navigateInside: (parent: RouteName, child: ChildTarget) => void;
  /** Shows a tab, leaving whatever lies over the tabs; `child` is a screen of the tab's own stack. */
  navigateToTab: <Name extends TabName>(
    tab: Name,
    params?: RouteParams[Name] | ChildTarget,
  ) => void;
}
