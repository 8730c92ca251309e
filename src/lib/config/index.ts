export { ACCOUNTS } from './accountsService';
export { buildSettings } from './buildSettings';
export * from './contentIds';
export { PICTURES } from './pictureHost';
export { android, dev, ios } from './platform';
export { API_URL } from './restAddress';
export * from './serviceKeys';
export { storeLinks } from './storeLinks';
