export {
  ACCOUNTS,
  ATTRIBUTION_LINK_BASE,
  isSteerable,
  PICTURES,
  API_URL,
  suggestTopicLinks,
  SOCIAL_PAGES,
  storeLinks,
  ADJUST_TOKEN,
  AMPLITUDE_EXPERIMENT_ANDROID_KEY,
  AMPLITUDE_EXPERIMENT_IOS_KEY,
  AMPLITUDE_KEY,
  GRAPH_CMS,
  ONE_SIGNAL_APP_ID,
  STREAM,
  ZENDESK,
} from './addresses';
export { buildSettings } from './buildSettings';
export * from './contentIds';
export { android, dev, ios, safari } from './platform';
