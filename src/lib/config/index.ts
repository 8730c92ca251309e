export { ACCOUNTS, ATTRIBUTION_LINK_BASE, isSteerable, PICTURES, API_URL } from './addresses';
export { buildSettings } from './buildSettings';
export * from './contentIds';
export { android, dev, ios } from './platform';
export * from './serviceKeys';
export { suggestTopicLinks, SOCIAL_PAGES, storeLinks } from './links';
