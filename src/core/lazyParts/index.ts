export { lazyCode } from './lazyCode';
export { backgroundPart, lazyPart, loadParts } from './lazyPart';
export { loadAtOnce, loadInTurn } from './loadInTurn';
