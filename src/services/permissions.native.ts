import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { Linking } from 'react-native';

import type { Permissions, PermissionStatus, TrackingConsentService } from './permissions';

type Answer = Awaited<ReturnType<typeof getPermissionsAsync>>;

function toStatus({ granted, canAskAgain, ios }: Answer): PermissionStatus {
  const isProvisional = ios?.status === IosAuthorizationStatus.PROVISIONAL;
  if (granted || isProvisional) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

/** Face ID has no separate prompt: the system asks when it is first used. */
const unavailable = async () => 'unavailable' as const;

export const permissions: Permissions = {
  canNotify: () => true,
  check: async permission =>
    permission === 'notifications' ? toStatus(await getPermissionsAsync()) : unavailable(),
  request: async permission =>
    permission === 'notifications'
      ? toStatus(await requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true } }))
      : unavailable(),
  openSettings: () => Linking.openSettings(),
};

/** The library reports a restricted device as one whose user refused. */
const statuses = {
  undetermined: 'NotAsked',
  denied: 'Denied',
  granted: 'Authorized',
} as const;

export const trackingConsent: TrackingConsentService = {
  getStatus: async () => statuses[(await getTrackingPermissionsAsync()).status] ?? 'Unknown',
  ask: async () => (await requestTrackingPermissionsAsync()).granted,
};
