import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  NotificationFeedbackType,
  impactAsync,
  notificationAsync,
  performAndroidHapticsAsync,
} from 'expo-haptics';

import { android } from '@/lib/config';

/**
 * Android's own haptics respect the system's setting for touch feedback, unlike plain vibration. On a device
 * without them nothing happens, and nothing is logged.
 */
function vibrate(androidKind: AndroidHaptics, elsewhere: () => Promise<void>) {
  (android() ? performAndroidHapticsAsync(androidKind) : elsewhere()).catch(() => undefined);
}

export const vibrateMedium = () =>
  vibrate(AndroidHaptics.Context_Click, () => impactAsync(ImpactFeedbackStyle.Medium));

export const vibrateLight = () =>
  vibrate(AndroidHaptics.Clock_Tick, () => impactAsync(ImpactFeedbackStyle.Light));

export const vibrateError = () =>
  vibrate(AndroidHaptics.Reject, () => notificationAsync(NotificationFeedbackType.Error));

export const vibrateSuccess = () =>
  vibrate(AndroidHaptics.Confirm, () => notificationAsync(NotificationFeedbackType.Success));

export const vibrateWarning = () =>
  vibrate(AndroidHaptics.Long_Press, () => notificationAsync(NotificationFeedbackType.Warning));
