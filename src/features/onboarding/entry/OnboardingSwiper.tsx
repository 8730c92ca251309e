import { useEffect, useRef } from 'react';

import { Column, Swiper, type SwiperHandle } from '@/components';
import { useOnce } from '@/core/hooks';
import { useSettings } from '@/core/settings';
import { Login, Signup, WelcomeLandingPage, type SignInOutcome } from '@/features/accounts';

import { LaterPages, preloadLaterPages } from './LaterPages';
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
  useOnce(preloadLaterPages);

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
        {start ? <LaterPages key="later" {...start} /> : null}
      </Swiper>
    </Column>
  );
}
