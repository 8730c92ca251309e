import { initializeApp } from 'firebase/app';
import { connectAuthEmulator, initializeAuth, onIdTokenChanged, type User } from 'firebase/auth';

import { ACCOUNTS } from '@/lib/config';

import { forgetIdentity } from './forgetIdentity';
import type { Identity } from './identityService';
import { persistence } from './persistence';
import { remember } from './remembered';

const { API_KEY, PROJECT_ID, EMULATOR_URL } = ACCOUNTS;

const app = initializeApp({ apiKey: API_KEY, projectId: PROJECT_ID });

export const auth = initializeAuth(app, { persistence });
if (EMULATOR_URL) connectAuthEmulator(auth, EMULATOR_URL, { disableWarnings: true });

export const toIdentity = ({ uid, email, isAnonymous, providerData }: User): Identity => ({
  uid,
  email,
  isAnonymous,
  providerIds: providerData.map(({ providerId }) => providerId),
});

export async function rememberUser(user: User) {
  const identity = toIdentity(user);
  const token = await user.getIdToken();
  // Meanwhile they may have signed out.
  if (auth.currentUser?.uid === user.uid) remember({ identity, token });
  return identity;
}

onIdTokenChanged(auth, user => {
  if (user) void rememberUser(user).catch(() => undefined);
  else forgetIdentity();
});
