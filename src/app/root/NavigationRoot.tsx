import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type Theme,
  type NavigationContainerRefWithCurrent,
} from '@react-navigation/native';
import { memo, useMemo, type ReactNode } from 'react';
import { enableFreeze } from 'react-native-screens';

import { DefaultStatusBar } from '@/components';
import { analytics } from '@/core/analytics';
import { DataDog, logError } from '@/core/logging';
import { useAppTheme } from '@/core/theme';
import { RouteNames } from '@/navigation/routes/routeNames';
import { crashReporting } from '@/services/crashReporting';

import { browserAddress, rememberScreens, watchHistory } from '../addresses/browserHistory';
import { ErrorBoundary } from './ErrorBoundary';
import { GlobalError } from './GlobalError';

function useNavigationTheme(): Theme {
  const { primaryColor, backgroundColor, textColor } = useAppTheme().colors;
  return useMemo(
    () => ({
      ...DefaultTheme,
      colors: {
        ...DefaultTheme.colors,
        primary: primaryColor,
        background: backgroundColor,
        text: textColor,
      },
    }),
    [primaryColor, backgroundColor, textColor],
  );
}

// Hidden screens don't render until they are shown again.
enableFreeze();
watchHistory();

/** The title of the browser's tab. By default it would be the name of the route. */
const documentTitle = { formatter: (options?: { title?: string }) => options?.title ?? 'Twained' };

/** Holds every navigator, and catches errors while they render. */
export const NavigationRoot = memo(function NavigationRoot({ children }: { children: ReactNode }) {
  const container = useNavigationContainerRef<ParamListBase>();
  const { onReady, onStateChange } = useOnStateChange(container);
  const theme = useNavigationTheme();

  return (
    <ErrorBoundary FallbackComponent={GlobalError}>
      <NavigationContainer
        ref={container}
        theme={theme}
        linking={browserAddress}
        documentTitle={documentTitle}
        onReady={onReady}
        onStateChange={onStateChange}
      >
        <DefaultStatusBar />
        {children}
      </NavigationContainer>
    </ErrorBoundary>
  );
});

type Container = NavigationContainerRefWithCurrent<ParamListBase>;

/** Navigators that contain the screens. They are empty until their code has loaded. */
const CONTAINER_ROUTES: readonly string[] = [
  'AppWithDrawer',
  RouteNames.App,
  RouteNames.AppOnboarding,
];

/** Analytics get neither the address of a private photo nor a pairing code. */
const toProperties = ({
  photo: _photo,
  pairingCode: _code,
  ...params
}: { photo?: unknown; pairingCode?: unknown } = {}) => params;

function reportScreens(container: Container) {
  let last: string | undefined;
  const currentScreen = () => {
    const route = container.getCurrentRoute();
    return route && !CONTAINER_ROUTES.includes(route.name) ? route : undefined;
  };
  const enter = (name: string) => {
    last = name;
    crashReporting.enterScreen(name);
  };
  return {
    onReady() {
      rememberScreens(container.getRootState());
      try {
        const first = currentScreen();
        if (first) enter(first.name);
        DataDog.trackViews(container);
      } catch (error) {
        logError(error, 'Could not follow the navigation');
      }
    },
    onStateChange(state?: NavigationState) {
      rememberScreens(state);
      const route = currentScreen();
      if (!route || route.name === last) return;
      if (last) analytics.screenView(route.name, toProperties(route.params));
      enter(route.name);
    },
  };
}

/** Reports every change of the visible screen, but not the first screen. */
const useOnStateChange = (container: Container) =>
  useMemo(() => reportScreens(container), [container]);
