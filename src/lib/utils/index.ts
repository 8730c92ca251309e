export { appVersion } from './appVersion';
export * from './changes';
export {
  disablePointerEvents,
  extractContainerStyle,
  STD_AR,
  STD_HEIGHT,
  STD_WIDTH,
} from './layout';
export {
  capitalise,
  formatNumber,
  hashCode,
  roundToDecimal,
  toStringMap,
  validatePassword,
} from './texts';
export { promiseTimeout, runLater, sleep } from './timing';
export { tokenClaims } from './tokenClaims';
