import { buildSettings } from './buildSettings';

/** The form in which users suggest a topic for conversations, by their language. */
export const suggestTopicLinks = {
  'en-US': 'https://twained.example/suggest-a-topic',
  'de-DE': 'https://twained.example/de/thema-vorschlagen',
  'fr-FR': 'https://twained.example/fr/proposer-un-theme',
} as const;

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
