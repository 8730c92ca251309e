export { lazyPart, loadParts } from './lazyPart';
export { loadAtOnce, loadInTurn } from './loadInTurn';
export { loadWithTexts } from './loadWithTexts';
