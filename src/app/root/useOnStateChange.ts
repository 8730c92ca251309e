import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { useMemo } from 'react';

import { analytics } from '@/core/analytics';
import { DataDog, logError } from '@/core/logging';
import { RouteNames } from '@/navigation/routes/routeNames';

type Container = NavigationContainerRefWithCurrent<ParamListBase>;

/** They hold the screens, and show nothing until their code has loaded. */
const SHELLS: readonly string[] = ['AppWithDrawer', RouteNames.App, RouteNames.AppOnboarding];

/** Where somebody's photo lies is nobody else's business. */
const toProperties = ({ photo: _, ...params }: { photo?: unknown } = {}) => params;

function reportScreens(container: Container) {
  let last: string | undefined;
  const currentScreen = () => {
    const route = container.getCurrentRoute();
    return route && !SHELLS.includes(route.name) ? route : undefined;
  };
  return {
    onReady() {
      try {
        last = currentScreen()?.name;
        DataDog.trackViews(container);
      } catch (error) {
        logError(error, 'Could not follow the navigation');
      }
    },
    onStateChange() {
      const route = currentScreen();
      if (!route) return;
      if (last && route.name !== last) analytics.screenView(route.name, toProperties(route.params));
      last = route.name;
    },
  };
}

/** Reports every change of the visible screen; the first one is none. */
export const useOnStateChange = (container: Container) =>
  useMemo(() => reportScreens(container), [container]);
