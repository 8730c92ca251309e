import type { ProfileRecord } from '../contract/profile';
import type { NewAccount } from '../server/sampleAccounts';

const HOUR = 3_600_000;

/** What a browser has stored of somebody who signed in and finished the onboarding. */
export function storedSession(
  { localId, email, idToken, refreshToken }: NewAccount,
  profile: ProfileRecord,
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
  return Object.entries({
    'firebase:authUser:local:[DEFAULT]': user,
    'twained-identity-storage/current': { identity, token: idToken },
    'twained-settings-storage/SETTINGS_KEY': { onboardingFinished: true, userId: localId },
    'twained-redux-storage/-progress-reducer-': { profile: { ...profile, hasAccount: true } },
  }).map(([name, value]) => ({ name, value: JSON.stringify(value) }));
}
