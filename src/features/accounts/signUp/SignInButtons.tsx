import { Button, Column, Row, type IconName } from '@/components';
import type { TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { android, ios } from '@/lib/config';

import { isGoogleSignInSupported } from '../providers/google';
import type { SignInMethod } from '../signIn/signInOutcome';

/** The sign-in that runs now; `all` while an earlier session is restored. */
type RunningSignIn = SignInMethod | 'all' | undefined;

/** Only one sign-in runs at a time: the other buttons are disabled. */
export const buttonState = (running: RunningSignIn, method: SignInMethod) => {
  const loading = running === method || running === 'all';
  return { loading, disabled: running !== undefined && !loading };
};

interface Props {
  method: SignInMethod;
  icon: IconName;
  tr: TextKey;
  running: RunningSignIn;
  onPress: () => void;
  testID?: string;
}

export function ProviderButton({ method, icon, tr, running, onPress, testID }: Props) {
  return (
    <Button
      testID={testID}
      tr={tr}
      icon={icon}
      color={Colors.light}
      textColor={Colors.dark}
      noShadow
      {...buttonState(running, method)}
      onPress={onPress}
      style={{ borderWidth: 1, borderColor: Colors.disabled, marginBottom: 15 }}
    />
  );
}

interface SignupActions {
  onEmail: () => void;
  onApple: () => void;
  onGoogle: () => void;
}

type SignupButtonsProps = SignupActions & { running: RunningSignIn };

/** Apple on iOS and Google on Android, where users have such an account. */
export function SignupButtons({ running, onEmail, onApple, onGoogle }: SignupButtonsProps) {
  return (
    <Column inline="mh:20">
      <Button
        testID="signup_email_cta"
        tr="onboarding.signup_button_email"
        {...buttonState(running, 'email')}
        onPress={onEmail}
        inline="mb:15"
      />
      {ios() ? (
        <ProviderButton
          testID="signup_apple_cta"
          method="apple"
          icon="appleIcon"
          tr="onboarding.signup_button_apple"
          running={running}
          onPress={onApple}
        />
      ) : null}
      {android() && isGoogleSignInSupported() ? (
        <ProviderButton
          testID="signup_android_cta"
          method="google"
          icon="googleIcon"
          tr="onboarding.signup_button_google"
          running={running}
          onPress={onGoogle}
        />
      ) : null}
    </Column>
  );
}

interface LoginLinkProps {
  running: RunningSignIn;
  color: string;
  onPress: () => void;
}

/** For users who already have an account. Shown in the corner of the welcome page. */
export const LoginLink = ({ running, color, onPress }: LoginLinkProps) => (
  <Row inline="jc:flex-end mh:10">
    <Button
      native
      tr="onboarding.welcome_login"
      textColor={color}
      disabled={running !== undefined}
      onPress={onPress}
    />
  </Row>
);

/** The props of both layouts of the welcome page. */
export type WelcomeProps = SignupActions & { running: RunningSignIn; onLogin: () => void };
