import { Button, Column, Row } from '@/components';

import { buttonState, type RunningSignIn } from '../signIn/buttonState';
import { ProviderButtons, type ProviderButtonsProps } from './ProviderButtons';

type SignupButtonsProps = ProviderButtonsProps & { onEmail: () => void };

export function SignupButtons({ running, onEmail, ...providers }: SignupButtonsProps) {
  return (
    <Column inline="mh:20">
      <Button
        testID="signup_email_cta"
        tr="onboarding.signup_button_email"
        {...buttonState(running, 'email')}
        onPress={onEmail}
        inline="mb:15"
      />
      <ProviderButtons running={running} {...providers} />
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
export type WelcomeProps = SignupButtonsProps & { onLogin: () => void };
