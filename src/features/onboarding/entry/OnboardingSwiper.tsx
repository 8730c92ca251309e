import { useEffect, useRef, useState } from 'react';

import { Column, Swiper, type PageEvent, type SwiperHandle } from '@/components';
import { useSettings } from '@/core/settings';
import { isUserAuthenticated, WelcomeLandingPage, type SignInOutcome } from '@/features/accounts';

import { loadProgress, saveProgress } from '../progress';
import { Login, OnboardingScreens, Signup } from './lazyPages';
import { useRecovery } from './useRecovery';
import { useStartOnboarding } from './useStartOnboarding';

/** The page that was chosen on the welcome page and follows it; after a restart it is shown at once. */
function useWayIn() {
  const [reached] = useState(() => (isUserAuthenticated() ? undefined : loadProgress().wayIn));
  const [wayIn, setWayIn] = useState(reached);

  const remember = ({ index }: PageEvent) => {
    if (index !== undefined) saveProgress({ wayIn: index === 1 ? wayIn : undefined });
  };
  return { wayIn, setWayIn, initialIndex: reached ? 1 : 0, remember };
}

/** Leads from the welcome through a sign-in to the pages that this user needs. */
export function OnboardingSwiper() {
  const pager = useRef<SwiperHandle>(null);
  const { settings, saveSettings } = useSettings();
  const { wayIn, setWayIn, initialIndex, remember } = useWayIn();
  const { start, startOnboarding } = useStartOnboarding();

  const isRecovering = useRecovery(async outcome => {
    await startOnboarding(outcome);
    pager.current?.next();
  });
  const signInAtWelcome = (outcome: SignInOutcome) => {
    // The page that follows must not be one that was chosen earlier.
    setWayIn(undefined);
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
          onLogin={() => setWayIn('login')}
          onCreateWithEmail={() => setWayIn('signup')}
          onSocialSignIn={signInAtWelcome}
          loading={isRecovering}
        />
        {wayIn === 'login' ? <Login key="login" onLoginComplete={startOnboarding} /> : null}
        {wayIn === 'signup' ? <Signup key="signup" onAccountCreated={startOnboarding} /> : null}
        {start ? <OnboardingScreens key="later" {...start} /> : null}
      </Swiper>
    </Column>
  );
}
