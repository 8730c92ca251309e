import { buildSettings } from './buildSettings';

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
