const isReduced = window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Like Reanimated's own, but without its code. */
export const useReducedMotion = () => isReduced;
