import type { ReactNode } from 'react';

import { Footer, Label, Pressable, Row } from '@/components';
import { Colors } from '@/core/theme';
import { ios } from '@/lib/config';

import { AccountPage } from '../AccountPage';
import { EmailAndPassword } from '../fields/EmailAndPassword';
import { isAppleAndroidAuthSupported } from '../providers/apple';
import { OrDivider } from './OrDivider';
import { ProviderButton } from './ProviderButton';
import { buttonState } from './runningWay';
import type { SignInOutcome } from './signInOutcome';
import { useSignIn } from './useSignIn';

interface Props {
  onCompleted: (outcome: SignInOutcome) => unknown;
  /** Leads to where an account is made. */
  onDismiss: () => void;
  resetPassword: () => void;
  source: string;
  hideSignupButton?: boolean;
  /** Drawn over the page; it learns whether a sign-in runs. */
  headerButton?: (isBusy: boolean) => ReactNode;
}

export function LoginBase({
  onCompleted,
  onDismiss,
  resetPassword,
  source,
  hideSignupButton,
  headerButton,
}: Props) {
  const { running, withEmail, withApple, withGoogle } = useSignIn({ source, onCompleted });
  const isBusy = running !== undefined;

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
      <OrDivider />
      {ios() || isAppleAndroidAuthSupported() ? (
        <ProviderButton
          method="apple"
          icon="appleIcon"
          tr="onboarding.login_button_apple"
          running={running}
          onPress={withApple}
        />
      ) : null}
      <ProviderButton
        method="google"
        icon="googleIcon"
        tr="onboarding.login_button_google"
        running={running}
        onPress={withGoogle}
      />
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
