import type { PropsWithChildren } from 'react';

/** Holds the fields that are sent together; browsers' password managers need to know which those are. */
export function Form({ children }: PropsWithChildren) {
  return children;
}
