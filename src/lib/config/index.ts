export { ACCOUNTS } from './accountsService';
export { ATTRIBUTION_LINK_BASE } from './attributionLinks';
export { buildSettings } from './buildSettings';
export * from './contentIds';
export { PICTURES } from './pictureHost';
export { android, dev, ios } from './platform';
export { API_URL } from './restAddress';
export * from './serviceKeys';
export { storeLinks } from './storeLinks';
