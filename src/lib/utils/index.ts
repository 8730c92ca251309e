export { appVersion } from './appVersion';
export * from './changes';
export { disablePointerEvents } from './disablePointerEvents';
export { formatNumber, roundToDecimal } from './numbers';
export { extractContainerStyle, STD_AR, STD_HEIGHT, STD_WIDTH } from './layout';
export { capitalise, hashCode, toStringMap, validatePassword } from './texts';
export { promiseTimeout, runLater, sleep } from './timing';
export { tokenClaims } from './tokenClaims';
