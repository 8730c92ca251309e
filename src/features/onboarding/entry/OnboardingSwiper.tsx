import { useEffect, useRef } from 'react';

import { Column, Swiper, type SwiperHandle } from '@/components';
import { useSettings } from '@/core/settings';
import { WelcomeLandingPage, type SignInOutcome } from '@/features/accounts';

import { Login, OnboardingScreens, Signup } from './lazyPages';
import { useRecovery } from './useRecovery';
import { useStartOnboarding } from './useStartOnboarding';
import { useWayIn } from './useWayIn';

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
