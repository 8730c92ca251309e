import { Button, Column } from '@/components';
import { android, ios } from '@/lib/config';

import { ProviderButton } from '../signIn/ProviderButton';
import { buttonState, type RunningWay } from '../signIn/runningWay';

export interface SignupActions {
  onEmail: () => void;
  onApple: () => void;
  onGoogle: () => void;
}

type Props = SignupActions & { running: RunningWay };

/** Each phone offers the provider that its user has an account with. */
export function SignupButtons({ running, onEmail, onApple, onGoogle }: Props) {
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
