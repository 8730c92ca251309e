import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
  type ParamListBase,
  type Theme,
} from '@react-navigation/native';
import { memo, useMemo, type ReactNode } from 'react';
import { enableFreeze } from 'react-native-screens';

import { DefaultStatusBar } from '@/components';
import { useAppTheme } from '@/core/theme';
import { crashReporting, ErrorBoundary } from '@/services/crashReporting';

import { browserAddress } from '../linking/browserAddress';
import { handleWayBack } from '../linking/handleWayBack';
import { GlobalError } from './GlobalError';
import { useOnStateChange } from './useOnStateChange';

export function useNavigationTheme(): Theme {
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
handleWayBack();

/** Of a browser's tab. Route names mean nothing to users. */
const documentTitle = { formatter: (options?: { title?: string }) => options?.title ?? 'Twained' };

const wrap = crashReporting.wrapNavigationContainer ?? (container => container);
const Navigation = wrap(NavigationContainer) as typeof NavigationContainer;

/** Holds every navigator, and catches errors while they render. */
export const NavigationRoot = memo(function NavigationRoot({ children }: { children: ReactNode }) {
  const container = useNavigationContainerRef<ParamListBase>();
  const { onReady, onStateChange } = useOnStateChange(container);
  const theme = useNavigationTheme();

  return (
    <ErrorBoundary FallbackComponent={GlobalError}>
      <Navigation
        ref={container}
        theme={theme}
        linking={browserAddress}
        documentTitle={documentTitle}
        onReady={onReady}
        onStateChange={onStateChange}
      >
        <DefaultStatusBar />
        {children}
      </Navigation>
    </ErrorBoundary>
  );
});
