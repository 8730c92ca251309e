import { useState, type ReactNode } from 'react';

import {
  Column,
  Footer,
  Label,
  PageBackButton,
  Pressable,
  Row,
  Separator,
  type PageProps,
} from '@/components';
import { useOnce } from '@/core/hooks';
import { lazyPart } from '@/core/lazyParts';
import { Colors } from '@/core/theme';
import { ios } from '@/lib/config';

import { AccountPage } from '../fields/AccountPage';
import { EmailAndPassword } from '../fields/EmailAndPassword';
import { isAppleAndroidAuthSupported } from '../providers/apple';
import { isGoogleSignInSupported, prepareGoogleSignIn } from '../providers/google';
import { buttonState } from './buttonState';
import { ProviderButton } from './ProviderButton';
import type { SignInOutcome } from './signInOutcome';
import { useSignIn } from './useSignIn';

const ResetPasswordModal = lazyPart(() =>
  import('./ResetPassword').then(module => module.ResetPasswordModal),
);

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
          <PageBackButton isActive={isVisible} onPress={previous} disabled={isBusy} />
        )}
      />
      <ResetPasswordModal visible={isResetting} onDismiss={() => setResetting(false)} />
    </>
  );
}
Login.displayName = 'Login';

const OrDivider = () => (
  <Row inline="mv:24">
    <Column inline="f:1">
      <Separator color={Colors.disabled} />
    </Column>
    <Label caption1 tr="partner-pairing.or" inline="mh:12" />
    <Column inline="f:1">
      <Separator color={Colors.disabled} />
    </Column>
  </Row>
);

interface LoginBaseProps {
  onCompleted: (outcome: SignInOutcome) => unknown;
  /** Opens the sign-up page. */
  onDismiss: () => void;
  resetPassword: () => void;
  source: string;
  hideSignupButton?: boolean;
  /** Shown over the page. `isBusy` says whether a sign-in is running. */
  headerButton?: (isBusy: boolean) => ReactNode;
}

export function LoginBase({
  onCompleted,
  onDismiss,
  resetPassword,
  source,
  hideSignupButton,
  headerButton,
}: LoginBaseProps) {
  const { running, withEmail, withApple, withGoogle } = useSignIn({
    source,
    onCompleted,
    resetPassword,
  });
  const isBusy = running !== undefined;
  const hasApple = ios() || isAppleAndroidAuthSupported();
  const hasGoogle = isGoogleSignInSupported();
  useOnce(prepareGoogleSignIn);

  return (
    <AccountPage
      titleTr="accounts.login_title"
      body={<Label caption1 tr="accounts.login_body" inline="mt:8" />}
      headerButton={headerButton?.(isBusy)}
      footer={<Footer />}
    >
      <EmailAndPassword
        cta="accounts.login_cta"
        commit={withEmail}
        resetPassword={resetPassword}
        {...buttonState(running, 'email')}
      />
      {hasApple || hasGoogle ? <OrDivider /> : null}
      {hasApple ? (
        <ProviderButton
          method="apple"
          icon="appleIcon"
          tr="onboarding.login_button_apple"
          running={running}
          onPress={withApple}
        />
      ) : null}
      {hasGoogle ? (
        <ProviderButton
          method="google"
          icon="googleIcon"
          tr="onboarding.login_button_google"
          running={running}
          onPress={withGoogle}
        />
      ) : null}
      {hideSignupButton ? null : (
        <Row inline="jc:center mt:15">
          <Label caption1 tr="onboarding.need_account" inline="mr:6" />
          <Pressable onPress={onDismiss} disabled={isBusy} hitSlop={15}>
            <Label caption1 bold tr="onboarding.signup" color={Colors.primaryColor} />
          </Pressable>
        </Row>
      )}
    </AccountPage>
  );
}
