import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { HeaderButton } from '@/components';
import { useCacheInvalidate } from '@/core/cache';
import { useOnce } from '@/core/hooks';
import { isAuthenticated } from '@/core/identity';
import { logError } from '@/core/logging';
import { useUserId } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { store } from '@/core/store';
import { useParams, useScreenNavigation } from '@/navigation/routes';
import { restart } from '@/services/restart';

import { LoginBase } from './Login';
import { ResetPasswordModal } from './ResetPassword';
import type { SignInOutcome } from './signInOutcome';

/**
 * Disables the back button until a user has signed in and their profile is stored. Otherwise the other screens would
 * not work, or would show what they hold of the user before.
 */
function useBlockBackButton(isRequired: boolean) {
  const navigation = useNavigation();
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isRequired });
    if (!isRequired) return;
    return navigation.addListener('beforeRemove', event => {
      if (!isAuthenticated() || !store.getState().profile.userId) event.preventDefault();
    });
  }, [navigation, isRequired]);
}

/** Asks users whose session has ended to sign in again, on top of the current screen. */
export function SessionExpiredLogin() {
  const { source = '', hideCloseButton } = useParams<'Login'>();
  const { goBack } = useScreenNavigation();
  const returnToApp = useReturnToApp();
  const [isResetting, setResetting] = useState(false);
  useBlockBackButton(Boolean(hideCloseButton));
  // After a reload browsers open this page again, even if the user has signed in by then.
  useOnce(() => {
    if (hideCloseButton && isAuthenticated()) goBack();
  });

  const leaveReset = () => {
    setResetting(false);
    if (isResetting && !hideCloseButton) goBack();
  };

  return (
    <>
      <LoginBase
        hideSignupButton
        source={source}
        onCompleted={returnToApp}
        onDismiss={goBack}
        resetPassword={() => setResetting(true)}
        headerButton={isBusy =>
          hideCloseButton ? null : (
            <HeaderButton atop right icon="closeIcon" onPress={goBack} disabled={isBusy} />
          )
        }
      />
      <ResetPasswordModal visible={isResetting} onDismiss={leaveReset} />
    </>
  );
}

/**
 * Returns the same user to the app as it was. For another user it restarts, since its screens may still hold
 * what the first one typed. New users begin with the onboarding.
 */
function useReturnToApp() {
  const [userBefore] = useState(useUserId());
  const invalidateCache = useCacheInvalidate();
  const { saveSettings } = useSettings();
  const { goBack } = useScreenNavigation();

  return async ({ isNewUser }: SignInOutcome) => {
    const isOtherUser = userBefore !== '' && store.getState().profile.userId !== userBefore;
    if (!isOtherUser && !isNewUser) {
      await invalidateCache();
      goBack();
      return;
    }
    if (isNewUser) await saveSettings({ onboardingFinished: false });
    await restart('Another user signed in').catch(error => logError(error, 'Could not restart'));
  };
}
