export { DataDog } from './DataDog';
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
