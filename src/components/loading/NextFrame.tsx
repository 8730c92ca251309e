import { type PropsWithChildren, useEffect, useState } from 'react';

/** Renders its children one render later, so that what is around them shows earlier. */
export function NextFrame({ children }: PropsWithChildren) {
  const [isDrawn, setDrawn] = useState(false);
  // eslint-disable-next-line react-hooks/set-state-in-effect -- A second drawing is what it is for.
  useEffect(() => setDrawn(true), []);
  return isDrawn ? children : null;
}
