import { ButtonWithIcon, type IconName } from '@/components';
import type { TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';

import { buttonState, type RunningSignIn } from './buttonState';
import type { SignInMethod } from './signInOutcome';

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
    <ButtonWithIcon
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
