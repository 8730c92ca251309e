import * as firebase from 'firebase/app';
import { connectAuthEmulator, type Dependencies, initializeAuth } from 'firebase/auth';

import { ACCOUNTS } from '@/lib/config';

const { API_KEY: apiKey, PROJECT_ID: projectId, AUTH_DOMAIN: authDomain, EMULATOR_URL } = ACCOUNTS;

// The library doesn't mention this function in its types.
const { _addOrOverwriteComponent: replacePart } = firebase as unknown as {
  _addOrOverwriteComponent(app: firebase.FirebaseApp, part: object): void;
};

/**
 * Replaces the part of the library that reports how often it is used. Each request would wait for that part's database,
 * which sometimes doesn't answer in Safari: https://github.com/firebase/firebase-js-sdk/issues/9802
 */
const withoutUsageReports = {
  name: 'heartbeat',
  type: 'PRIVATE',
  instanceFactory: () => ({
    triggerHeartbeat: async () => undefined,
    getHeartbeatsHeader: async () => '',
  }),
};

/** Connects to the authentication service. Connections with different names have different users. */
export function openAuth(dependencies: Dependencies, name?: string) {
  const app = firebase.initializeApp({ apiKey, projectId, authDomain }, name);
  replacePart(app, withoutUsageReports);
  const auth = initializeAuth(app, dependencies);
  if (EMULATOR_URL) connectAuthEmulator(auth, EMULATOR_URL, { disableWarnings: true });
  return auth;
}
