import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { useMemo } from 'react';

import { analytics } from '@/core/analytics';
import { DataDog, logError } from '@/core/logging';
import { RouteNames } from '@/navigation/routes/routeNames';

type Container = NavigationContainerRefWithCurrent<ParamListBase>;

/** Navigators around the screens, which are empty until their code has loaded. */
const SHELLS: readonly string[] = ['AppWithDrawer', RouteNames.App, RouteNames.AppOnboarding];

/** The address of a photo is private. */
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

/** Reports every change of the visible screen, but not the first screen. */
export const useOnStateChange = (container: Container) =>
  useMemo(() => reportScreens(container), [container]);
