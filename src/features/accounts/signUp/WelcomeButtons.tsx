import { Button, Column, Row } from '@/components';
import { android, ios } from '@/lib/config';

import { buttonState, ProviderButton, type RunningWay } from '../signIn/ProviderButton';

interface SignupActions {
  onEmail: () => void;
  onApple: () => void;
  onGoogle: () => void;
}

type SignupButtonsProps = SignupActions & { running: RunningWay };

/** Each phone offers the provider that its user has an account with. */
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
      {android() ? (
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
  running: RunningWay;
  color: string;
  onPress: () => void;
}

/** For those who have an account, in the corner of the welcome page. */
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

/** Both layouts of the welcome page offer the same. */
export type WelcomeProps = SignupActions & { running: RunningWay; onLogin: () => void };
