import {
  NavigationContainer,
  useNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { memo, type ReactNode } from 'react';
import { enableFreeze } from 'react-native-screens';

import { DefaultStatusBar } from '@/components';
import { crashReporting, ErrorBoundary } from '@/services/crashReporting';

import { browserAddress } from '../linking/browserAddress';
import { handleWayBack } from '../linking/handleWayBack';
import { GlobalError } from './GlobalError';
import { useNavigationTheme } from './useNavigationTheme';
import { useOnStateChange } from './useOnStateChange';

// Screens that nobody sees wait with drawing until they are shown again.
enableFreeze();
handleWayBack();

/** Of a browser's tab. Route names mean nothing to users. */
const documentTitle = { formatter: (options?: { title?: string }) => options?.title ?? 'Twained' };

const wrap = crashReporting.wrapNavigationContainer ?? (container => container);
const Navigation = wrap(NavigationContainer) as typeof NavigationContainer;

/** Holds every navigator, and stands between the app and a failure to draw it. */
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
