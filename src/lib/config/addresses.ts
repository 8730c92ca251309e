import { Platform } from 'react-native';

import { buildSettings } from './buildSettings';
import { dev } from './platform';

/** A development build that talks to the services on this machine. */
const usesLocalServices = dev() && buildSettings.USE_LOCAL === 'true';

/**
 * The emulators of Android reach this machine at special addresses. React Native knows them, since the app's script
 * comes from there.
 */
const localHost =
  (Platform.OS === 'android' && Platform.constants.ServerHost?.split(':')[0]) || '127.0.0.1';

const localAddress = (port: string | number) =>
  usesLocalServices ? `http://${localHost}:${port}` : undefined;

const localService = localAddress(buildSettings.LOCAL_SERVICE_PORT ?? 8080);

/**
 * In these builds developers and tests can control the local replacements of outside services and simulate
 * incoming links. Never set it in a build for users.
 */
export const isSteerable = dev() || buildSettings.IS_STEERABLE === 'true';

export const API_URL = localService
  ? `${localService}/v1`
  : buildSettings.GCP_API?.replace(/\/$/, '');

if (dev() && process.env.NODE_ENV !== 'test') {
  const dateTimezoneOffset = new Date().getTimezoneOffset();
  const information = { API_URL, USE_LOCAL: usesLocalServices, dateTimezoneOffset };
  // eslint-disable-next-line no-console -- which server a build talks to is the first thing to check
  console.log(`Debug (dev) information: ${JSON.stringify(information, null, 2)}`);
}

const [restHost = ''] = API_URL?.match(/^\w+:\/\/[^/]+/) ?? [];

/**
 * The storage and the resizing service for pictures that are too large to ship. By default
 * both are at the REST service's host.
 */
export const PICTURES = {
  BUCKET: buildSettings.PICTURE_BUCKET ?? `${restHost}/bucket`,
  CDN: buildSettings.PICTURE_CDN ?? `${restHost}/resized`,
};

const base = buildSettings.ATTRIBUTION_LINK_BASE;

// Links that begin so are left to the system, which would hand them straight back to the app.
if (base?.startsWith('https://www')) {
  throw new Error('ATTRIBUTION_LINK_BASE must not begin with "https://www"');
}

/** The origin of links that open the app or, if it isn't installed, its store page. */
export const ATTRIBUTION_LINK_BASE = base?.replace(/\/$/, '');

/** Configuration of the authentication service. The emulator's address is only set in builds that use it. */
export const ACCOUNTS = {
  API_KEY: buildSettings.FIREBASE_API_KEY,
  PROJECT_ID: buildSettings.FIREBASE_PROJECT_ID,
  /** Serves the pop-up in which browsers sign in with Google. */
  AUTH_DOMAIN: buildSettings.FIREBASE_AUTH_DOMAIN,
  EMULATOR_URL:
    buildSettings.FIREBASE_EMULATOR_URL ?? localAddress(buildSettings.LOCAL_ACCOUNTS_PORT ?? 9099),
};

export const GRAPH_CMS = {
  URL: buildSettings.GRAPHCMS_URL ?? (localService && `${localService}/content`),
  TOKEN: buildSettings.GRAPHCMS_TOKEN,
};

export const ZENDESK = {
  URL: buildSettings.ZENDESK_URL,
  APP_ID: buildSettings.ZENDESK_APP_ID,
  CLIENT_ID: buildSettings.ZENDESK_CLIENT_ID,
};

export const STREAM = {
  API_KEY: buildSettings.STREAM_API_KEY,
  /** Undefined for the hosted chat service, whose address the client knows. */
  BASE_URL: buildSettings.STREAM_BASE_URL ?? localAddress(buildSettings.LOCAL_CHAT_PORT ?? 8810),
};

export const {
  ONE_SIGNAL_APP_ID,
  AMPLITUDE_KEY,
  AMPLITUDE_EXPERIMENT_ANDROID_KEY,
  AMPLITUDE_EXPERIMENT_IOS_KEY,
  ADJUST_TOKEN,
} = buildSettings;

/** The forms in which users can suggest topics. Where there is no address, the app doesn't show the link. */
export const suggestTopicLinks: { readonly [languageTag: string]: string | undefined } = {
  'en-US': buildSettings.SUGGEST_TOPIC_PAGE_EN,
  'de-DE': buildSettings.SUGGEST_TOPIC_PAGE_DE,
  'fr-FR': buildSettings.SUGGEST_TOPIC_PAGE_FR,
};

/** The app's own page in each store; a browser has none. */
export const storeLinks: { readonly [os: string]: string | undefined } = {
  android: 'market://details?id=app.twained',
  ios: `itms-apps://apps.apple.com/app/id${buildSettings.APP_STORE_ID ?? ''}`,
};

/** Our pages in social networks. Those without an address aren't shown. */
export const SOCIAL_PAGES = {
  instagram: buildSettings.INSTAGRAM_PAGE,
  tiktok: buildSettings.TIKTOK_PAGE,
};
