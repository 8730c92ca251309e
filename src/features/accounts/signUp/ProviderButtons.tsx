import { android, ios } from '@/lib/config';

import { isGoogleSignInSupported } from '../providers/google';
import type { RunningSignIn } from '../signIn/buttonState';
import { ProviderButton } from '../signIn/ProviderButton';

export interface ProviderButtonsProps {
  running: RunningSignIn;
  onApple: () => void;
  onGoogle: () => void;
}

/** Apple on iOS and Google on Android, where users have such an account. */
export const ProviderButtons = ({ running, onApple, onGoogle }: ProviderButtonsProps) => (
  <>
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
  </>
);
