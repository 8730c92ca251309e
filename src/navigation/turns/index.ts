export { createTurns, type Turns } from './createTurns';
export { useTurn } from './useTurn';
