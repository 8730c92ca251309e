import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  NotificationFeedbackType,
  impactAsync,
  notificationAsync,
  performAndroidHapticsAsync,
} from 'expo-haptics';
import { Platform } from 'react-native';

import { android } from '@/lib/config';

/**
 * Android's own haptics respect the system's setting for touch feedback, unlike plain vibration. On a device
 * without them nothing happens, and nothing is logged.
 */
function vibrate(androidKind: AndroidHaptics, elsewhere: () => Promise<void>) {
  (android() ? performAndroidHapticsAsync(androidKind) : elsewhere()).catch(() => undefined);
}

/** Android 10 and earlier only know the plain kinds. */
const orPlain = (kind: AndroidHaptics) =>
  Number(Platform.Version) >= 30 ? kind : AndroidHaptics.Long_Press;

export const vibrateMedium = () =>
  vibrate(AndroidHaptics.Context_Click, () => impactAsync(ImpactFeedbackStyle.Medium));

export const vibrateLight = () =>
  vibrate(AndroidHaptics.Clock_Tick, () => impactAsync(ImpactFeedbackStyle.Light));

export const vibrateError = () =>
  vibrate(orPlain(AndroidHaptics.Reject), () => notificationAsync(NotificationFeedbackType.Error));

export const vibrateSuccess = () =>
  vibrate(orPlain(AndroidHaptics.Confirm), () =>
    notificationAsync(NotificationFeedbackType.Success),
  );

export const vibrateWarning = () =>
  vibrate(AndroidHaptics.Long_Press, () => notificationAsync(NotificationFeedbackType.Warning));
