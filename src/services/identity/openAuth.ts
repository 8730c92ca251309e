import { initializeApp } from 'firebase/app';
import { connectAuthEmulator, type Dependencies, initializeAuth } from 'firebase/auth';

import { ACCOUNTS } from '@/lib/config';

const { API_KEY: apiKey, PROJECT_ID: projectId, AUTH_DOMAIN: authDomain, EMULATOR_URL } = ACCOUNTS;

/** Connects to the authentication service. Connections with different names have different users. */
export function openAuth(dependencies: Dependencies, name?: string) {
  const auth = initializeAuth(initializeApp({ apiKey, projectId, authDomain }, name), dependencies);
  if (EMULATOR_URL) connectAuthEmulator(auth, EMULATOR_URL, { disableWarnings: true });
  return auth;
}
