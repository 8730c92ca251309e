import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { useMemo } from 'react';

import { analytics } from '@/core/analytics';
import { DataDog, logError } from '@/core/logging';

type Container = NavigationContainerRefWithCurrent<ParamListBase>;

const NO_ROUTE = 'unknown';

/** Where somebody's photo lies is nobody else's business. */
const toProperties = ({ photo: _, ...params }: { photo?: unknown } = {}) => params;

function reportScreens(container: Container) {
  let last: string = NO_ROUTE;
  return {
    onReady() {
      try {
        last = container.getCurrentRoute()?.name ?? NO_ROUTE;
        DataDog.trackViews(container);
      } catch (error) {
        logError(error, 'Could not follow the navigation');
      }
    },
    onStateChange() {
      const route = container.getCurrentRoute();
      if (!route) return;
      if (route.name !== last) analytics.screenView(route.name, toProperties(route.params));
      last = route.name;
    },
  };
}

/** Reports every change of the visible screen; the first one is none. */
export const useOnStateChange = (container: Container) =>
  useMemo(() => reportScreens(container), [container]);
