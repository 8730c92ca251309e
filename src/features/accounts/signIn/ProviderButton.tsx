import { Button, type IconName } from '@/components';
import type { TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';

import type { SignInMethod } from './signInOutcome';

/** The sign-in that runs now; `all` while an earlier session is restored. */
export type RunningWay = SignInMethod | 'all' | undefined;

/** Only one sign-in runs at a time: the other buttons are disabled. */
export const buttonState = (running: RunningWay, method: SignInMethod) => {
  const loading = running === method || running === 'all';
  return { loading, disabled: running !== undefined && !loading };
};

interface Props {
  method: SignInMethod;
  icon: IconName;
  tr: TextKey;
  running: RunningWay;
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
