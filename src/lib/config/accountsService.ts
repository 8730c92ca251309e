import { buildSettings } from './buildSettings';
import { localHost, usesLocalServices } from './localServices';

/** Where accounts are kept. The emulator's address is there only in builds that use one. */
export const ACCOUNTS = {
  API_KEY: buildSettings.FIREBASE_API_KEY,
  PROJECT_ID: buildSettings.FIREBASE_PROJECT_ID,
  EMULATOR_URL:
    buildSettings.FIREBASE_EMULATOR_URL ??
    (usesLocalServices ? `${localHost()}:${buildSettings.LOCAL_ACCOUNTS_PORT ?? 9099}` : undefined),
};
