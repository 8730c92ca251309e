export { Awaited } from './Awaited';
export { createTurns, useTurn, type Turns } from './createTurns';
