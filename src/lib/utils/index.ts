export {
  appVersion,
  capitalise,
  formatNumber,
  hashCode,
  roundToDecimal,
  toStringMap,
  validatePassword,
  tokenClaims,
} from './texts';
export { mapChanged, withChanged } from './changes';
export { haveSameItems, toggleItem } from './lists';
export {
  disablePointerEvents,
  extractContainerStyle,
  STD_AR,
  STD_HEIGHT,
  STD_WIDTH,
} from './layout';
export { promiseTimeout, runLater, sleep } from './timing';
