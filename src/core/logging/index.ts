export { DataDog } from './monitoring';
export {
  addBreadcrumb,
  init,
  logError,
  logFirebaseError,
  logInfo,
  logNonFatal,
  logWarn,
  removeUserId,
  setUserId,
  setUserProperties,
} from './logging';
