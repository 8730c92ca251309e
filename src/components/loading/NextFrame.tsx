import { type PropsWithChildren, useDeferredValue } from 'react';

/** Draws its children right after what stands around them, which is then seen earlier. */
export const NextFrame = ({ children }: PropsWithChildren) =>
  useDeferredValue(true, false) ? children : null;
