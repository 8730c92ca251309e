import { useState } from 'react';

import { HeaderButton } from '@/components';
import { useScreenNavigation, useParams } from '@/navigation/routes';

import { ResetPasswordModal } from '../passwordReset/ResetPasswordModal';
import { LoginBase } from './LoginBase';
import { useReturnToApp } from './useReturnToApp';
import { useStayHere } from './useStayHere';

/** Asks users back in whose session has ended, over the app they were using. */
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
