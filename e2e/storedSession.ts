import type { FeatureOverrides } from '@/core/toggles';

import type { ProfileRecord } from '../contract/profile';
import type { NewAccount } from '../server/sampleAccounts';
import { pushTokenOf } from '../server/testing/visitor';

const HOUR = 3_600_000;

const SETTINGS = 'twained-settings-storage/SETTINGS_KEY';
const toItems = (stored: Record<string, unknown>) =>
  Object.entries(stored).map(([name, value]) => ({ name, value: JSON.stringify(value) }));

/** The local storage of a browser in which the app hasn't been opened yet, with these features. */
export const storedFeatures = (featureToggleOverrides: FeatureOverrides) =>
  toItems({ [SETTINGS]: { featureToggleOverrides } });

/** The local storage of a signed-in user who has finished the onboarding. */
export function storedSession(
  { localId, email, idToken, refreshToken }: NewAccount,
  profile: ProfileRecord,
  featureToggleOverrides: FeatureOverrides = {},
) {
  const identity = { uid: localId, email, isAnonymous: false, providerIds: ['password'] };
  const user = {
    uid: localId,
    email,
    emailVerified: false,
    isAnonymous: false,
    providerData: [{ providerId: 'password', uid: email, email }],
    stsTokenManager: { refreshToken, accessToken: idToken, expirationTime: Date.now() + HOUR },
    createdAt: `${Date.now()}`,
    lastLoginAt: `${Date.now()}`,
    apiKey: 'local',
    appName: '[DEFAULT]',
  };
  return [
    // Otherwise this would be a new device, which misses what the partner does before it is registered.
    { name: 'twained-plain-storage/localPushToken', value: pushTokenOf(localId) },
    ...toItems({
      'firebase:authUser:local:[DEFAULT]': user,
      'twained-identity-storage/current': { identity, token: idToken },
      [SETTINGS]: { featureToggleOverrides, onboardingFinished: true, userId: localId },
      'twained-redux-storage/-progress-reducer-': { profile: { ...profile, hasAccount: true } },
    }),
  ];
}
