import {
  memo,
  useEffect,
  useRef,
  useState,
  type ComponentType,
  type PropsWithChildren,
} from 'react';

import {
  Column,
  Loading,
  Swiper,
  type PageEvent,
  type PageProps,
  type SwiperHandle,
} from '@/components';
import { useOnce } from '@/core/hooks';
import { isAuthenticated } from '@/core/identity';
import { lazyPart, loadInTurn } from '@/core/lazyParts';
import { useSettings } from '@/core/settings';
import { Colors } from '@/core/theme';
import { preloadSignIn, WelcomeLandingPage, type SignInOutcome } from '@/features/accounts';
import { runLater } from '@/lib/utils';
import { RouteNames } from '@/navigation/routes';
import { modalOptions, stackNavigator } from '@/navigation/stacks';

import { useRecovery } from './entry/useRecovery';
import { useStartOnboarding } from './entry/useStartOnboarding';
import { loadProgress, saveProgress } from './progress';

const Waiting = ({ previous }: Partial<PageProps>) => (
  <Loading contain transparent color={Colors.primaryColor} goBack={previous} />
);

const lazyPage = <Props extends object>(
  displayName: string,
  load: () => Promise<ComponentType<Props>>,
) => Object.assign(lazyPart(load, Waiting), { displayName });

// The welcome page doesn't wait for the code of the pages after it, which loads in this order.
const Signup = lazyPage('Signup', () =>
  import('@/features/accounts').then(feature => feature.Signup),
);
const Login = lazyPage('Login', () => import('@/features/accounts').then(feature => feature.Login));
// Without a name, so that analytics reports its pages and not the page itself. Without a way back, as the user has
// signed in by then.
const OnboardingScreens = lazyPart(
  () => import('./sequence/OnboardingScreens').then(module => module.OnboardingScreens),
  () => <Waiting />,
);
const ResetPassword = lazyPage('ResetPassword', () =>
  import('@/features/accounts').then(feature => feature.ResetPassword),
);

/** Once the first page is shown, loads what users need next, in this order. */
const preload = () =>
  Promise.allSettled([loadInTurn(Signup.load), loadInTurn(preloadSignIn)])
    .then(() => import('@/components/preloadPictures'))
    .then(pictures => pictures.preloadOnboardingImages())
    .catch(() => undefined);

function OnboardingImages({ children }: PropsWithChildren) {
  useOnce(() => void runLater(preload, 0));
  return children;
}

const OnboardingProviders = memo(function OnboardingProviders({ children }: PropsWithChildren) {
  return <OnboardingImages>{children}</OnboardingImages>;
});

const Stack = stackNavigator();

/** What users see until their onboarding is finished. */
export const OnboardingNavigation = () => (
  <OnboardingProviders>
    <Stack.Navigator screenOptions={modalOptions}>
      <Stack.Screen name={RouteNames.Onboarding} component={OnboardingSwiper} />
      <Stack.Screen name={RouteNames.ResetPassword} component={ResetPassword} />
    </Stack.Navigator>
  </OnboardingProviders>
);

/** The page that follows the welcome page: sign-up or login. After a restart it is shown at once. */
function useSignInPage() {
  const [reached] = useState(() => (isAuthenticated() ? undefined : loadProgress().signInPage));
  const [signInPage, setSignInPage] = useState(reached);

  const remember = ({ index }: PageEvent) => {
    if (index !== undefined) saveProgress({ signInPage: index === 1 ? signInPage : undefined });
  };
  return { signInPage, setSignInPage, initialIndex: reached ? 1 : 0, remember };
}

/** The welcome page, the sign-in, and the pages that this user needs. */
export function OnboardingSwiper() {
  const pager = useRef<SwiperHandle>(null);
  const { settings, saveSettings } = useSettings();
  const { signInPage, setSignInPage, initialIndex, remember } = useSignInPage();
  const { start, startOnboarding } = useStartOnboarding();

  const isRecovering = useRecovery(async outcome => {
    await startOnboarding(outcome);
    pager.current?.next();
  });
  const signInAtWelcome = (outcome: SignInOutcome) => {
    // Otherwise the sign-in page that was chosen earlier would be shown next.
    setSignInPage(undefined);
    return startOnboarding(outcome);
  };

  const { isManuallyLoggingOut } = settings;
  useEffect(() => {
    if (isManuallyLoggingOut) void saveSettings({ isManuallyLoggingOut: false });
  }, [isManuallyLoggingOut, saveSettings]);

  return (
    <Column inline="f:1 bg:@primaryColorLight">
      <Swiper ref={pager} initialIndex={initialIndex} onPageSelected={remember}>
        <WelcomeLandingPage
          key="welcome"
          onLogin={() => setSignInPage('login')}
          onCreateWithEmail={() => setSignInPage('signup')}
          onSocialSignIn={signInAtWelcome}
          loading={isRecovering}
        />
        {signInPage === 'login' ? <Login key="login" onLoginComplete={startOnboarding} /> : null}
        {signInPage === 'signup' ? (
          <Signup key="signup" onAccountCreated={startOnboarding} />
        ) : null}
        {start ? <OnboardingScreens key="later" {...start} /> : null}
      </Swiper>
    </Column>
  );
}
