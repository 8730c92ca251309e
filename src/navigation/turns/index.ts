export { Awaited } from './Awaited';
export { createTurns, type Turns } from './createTurns';
export { useTurn } from './useTurn';
