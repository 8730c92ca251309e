import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { HeaderButton } from '@/components';
import { isAuthenticated } from '@/core/identity';
import { useParams, useScreenNavigation } from '@/navigation/routes';

import { ResetPasswordModal } from '../passwordReset/ResetPassword';
import { LoginBase } from './LoginBase';
import { useReturnToApp } from './useReturnToApp';

/** Blocks every way back until the user is signed in, since no screen behind this one would work. */
function useStayHere(isRequired: boolean) {
  const navigation = useNavigation();
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isRequired });
    if (!isRequired) return;
    return navigation.addListener('beforeRemove', event => {
      if (!isAuthenticated()) event.preventDefault();
    });
  }, [navigation, isRequired]);
}

/** Asks users whose session has ended to sign in again, over the app they were using. */
export function SessionExpiredLogin() {
  const { source = '', hideCloseButton } = useParams<'Login'>();
  const { goBack } = useScreenNavigation();
  const returnToApp = useReturnToApp();
  const [isResetting, setResetting] = useState(false);
  useStayHere(Boolean(hideCloseButton));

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
