import { useState } from 'react';

import { PageBackButton, type PageProps } from '@/components';

import { ResetPasswordModal } from '../passwordReset/ResetPassword';
import { LoginBase } from './LoginBase';
import type { SignInOutcome } from './signInOutcome';

type Props = Partial<PageProps> & { onLoginComplete: (outcome: SignInOutcome) => unknown };

/** The login page of the onboarding. */
export function Login({ onLoginComplete, isVisible, next, previous = () => undefined }: Props) {
  const [isResetting, setResetting] = useState(false);

  const complete = async (outcome: SignInOutcome) => {
    await onLoginComplete(outcome);
    next?.();
  };

  return (
    <>
      <LoginBase
        source="welcome"
        onCompleted={complete}
        onDismiss={previous}
        resetPassword={() => setResetting(true)}
        headerButton={isBusy => (
          <PageBackButton depth={isVisible ? 1 : 0} onPress={previous} disabled={isBusy} />
        )}
      />
      <ResetPasswordModal visible={isResetting} onDismiss={() => setResetting(false)} />
    </>
  );
}
Login.displayName = 'Login';
