export { backgroundPart, lazyPart, loadParts } from './lazyPart';
export { loadAtOnce, loadInTurn } from './loadInTurn';
export { loadWithAssets, loadWithTexts } from './loadWithAssets';
