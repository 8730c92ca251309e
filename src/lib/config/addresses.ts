import { buildSettings } from './buildSettings';
import { android, dev } from './platform';

/** A development build that talks to the services on this machine. */
export const usesLocalServices = dev() && buildSettings.USE_LOCAL === 'true';

/** The Android emulator reaches the machine it runs on under an address of its own. */
export const localHost = () => `http://${android() ? '10.0.2.2' : '127.0.0.1'}`;

/**
 * Developers and tests may steer the stand-ins for outside services, and open links as if from
 * outside. A build for users is never given this.
 */
export const isSteerable = dev() || buildSettings.IS_STEERABLE === 'true';

export const API_URL: string | undefined = usesLocalServices
  ? `${localHost()}:${buildSettings.LOCAL_SERVICE_PORT ?? 8080}/v1`
  : buildSettings.GCP_API;

if (dev() && process.env.NODE_ENV !== 'test') {
  const dateTimezoneOffset = new Date().getTimezoneOffset();
  const information = { API_URL, USE_LOCAL: usesLocalServices, dateTimezoneOffset };
  // eslint-disable-next-line no-console -- which server a build talks to is the first thing to check
  console.log(`Debug (dev) information: ${JSON.stringify(information, null, 2)}`);
}

const [restHost = ''] = API_URL?.match(/^\w+:\/\/[^/]+/) ?? [];

/** Where pictures that are too large to ship are stored and resized: beside the REST service, unless told otherwise. */
export const PICTURES = {
  BUCKET: buildSettings.PICTURE_BUCKET ?? `${restHost}/bucket`,
  CDN: buildSettings.PICTURE_CDN ?? `${restHost}/resized`,
};

const base = buildSettings.ATTRIBUTION_LINK_BASE;

// Links that begin so are left to the system, which would hand them straight back to the app.
if (base?.startsWith('https://www')) {
  throw new Error('ATTRIBUTION_LINK_BASE must not begin with "https://www"');
}

/** The origin of the links that open the app where it is installed, and its store where it isn't. */
export const ATTRIBUTION_LINK_BASE = base?.replace(/\/$/, '');

/** Where accounts are kept. The emulator's address is there only in builds that use one. */
export const ACCOUNTS = {
  API_KEY: buildSettings.FIREBASE_API_KEY,
  PROJECT_ID: buildSettings.FIREBASE_PROJECT_ID,
  EMULATOR_URL:
    buildSettings.FIREBASE_EMULATOR_URL ??
    (usesLocalServices ? `${localHost()}:${buildSettings.LOCAL_ACCOUNTS_PORT ?? 9099}` : undefined),
};
