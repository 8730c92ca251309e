import { localHost, usesLocalServices } from './addresses';
import { buildSettings } from './buildSettings';

export const GRAPH_CMS = {
  URL:
    buildSettings.GRAPHCMS_URL ??
    (usesLocalServices
      ? `${localHost()}:${buildSettings.LOCAL_SERVICE_PORT ?? 8080}/content`
      : undefined),
  TOKEN: buildSettings.GRAPHCMS_TOKEN,
};

export const ZENDESK = {
  URL: buildSettings.ZENDESK_URL,
  APP_ID: buildSettings.ZENDESK_APP_ID,
  CLIENT_ID: buildSettings.ZENDESK_CLIENT_ID,
};

export const STREAM = {
  API_KEY: buildSettings.STREAM_API_KEY,
  /** Absent where the client finds the hosted chat service by itself. */
  BASE_URL:
    buildSettings.STREAM_BASE_URL ??
    (usesLocalServices ? `${localHost()}:${buildSettings.LOCAL_CHAT_PORT ?? 8810}` : undefined),
};

export const {
  ONE_SIGNAL_APP_ID,
  AMPLITUDE_KEY,
  AMPLITUDE_EXPERIMENT_ANDROID_KEY,
  AMPLITUDE_EXPERIMENT_IOS_KEY,
  ADJUST_TOKEN,
  GOOGLE_ANDROID_CLIENT_ID,
} = buildSettings;
