export { lazyPart, loadParts } from './lazyPart';
