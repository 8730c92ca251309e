export { appVersion } from './appVersion';
export * from './changes';
export { disablePointerEvents } from './disablePointerEvents';
export {
  formatNumber,
  roundToDecimal,
  capitalise,
  hashCode,
  toStringMap,
  validatePassword,
} from './texts';
export { extractContainerStyle, STD_AR, STD_HEIGHT, STD_WIDTH } from './layout';
export { promiseTimeout, runLater, sleep } from './timing';
export { tokenClaims } from './tokenClaims';
