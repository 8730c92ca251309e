import { isMotionReduced } from './animateInBrowser';

const isReduced = isMotionReduced();

/** Like Reanimated's own, but without its code. */
export const useReducedMotion = () => isReduced;
