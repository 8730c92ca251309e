export { lazyPart, loadParts } from './lazyPart';
export { loadInTurn } from './loadInTurn';
