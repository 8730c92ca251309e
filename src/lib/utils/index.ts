export { appVersion } from './appVersion';
export * from './changes';
export { disablePointerEvents } from './disablePointerEvents';
export { formatNumber } from './formatNumber';
export { extractContainerStyle, STD_AR, STD_HEIGHT, STD_WIDTH } from './layout';
export { roundToDecimal } from './numbers';
export { capitalise, hashCode, toStringMap, validatePassword } from './texts';
export { promiseTimeout, runLater, sleep } from './timing';
export { tokenClaims } from './tokenClaims';
