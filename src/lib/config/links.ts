import { buildSettings } from './buildSettings';

/** The form in which users suggest a topic for conversations. Without one the app doesn't offer it. */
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

/** The maker's pages. Without an address the app doesn't offer them. */
export const SOCIAL_PAGES = {
  instagram: buildSettings.INSTAGRAM_PAGE,
  tiktok: buildSettings.TIKTOK_PAGE,
};
