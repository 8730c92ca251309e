import type { NavigationState, PartialState } from '@react-navigation/native';

import { RouteNames } from '@/navigation/routes/routeNames';

type State = PartialState<NavigationState>;

/** Changes the state inside the route that shows the app. */
const changeApp = (state: State, change: (app: State) => State | undefined): State => ({
  ...state,
  routes: state.routes.map(route =>
    route.name === 'AppWithDrawer' && route.state
      ? { ...route, state: change(route.state) }
      : route,
  ),
});

/**
 * For some users the app is inside the drawer of the debug tools, as its only route. Addresses don't mention that
 * route, so that they are the same for everybody.
 */
export const withoutDrawer = (state: State | NavigationState) =>
  changeApp(state as State, app => {
    const [first] = app.routes;
    return first?.name === RouteNames.App ? first.state : app;
  });

/** Suits the app with and without the drawer: each navigator ignores the routes that it doesn't have. */
export const forBothNavigators = (state: State) =>
  changeApp(state, app => ({ routes: [{ name: RouteNames.App, state: app }, ...app.routes] }));
