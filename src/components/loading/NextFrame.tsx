import { type PropsWithChildren, useEffect, useState } from 'react';

/** Draws its children right after what stands around them, which is then seen earlier. */
export function NextFrame({ children }: PropsWithChildren) {
  const [isDrawn, setDrawn] = useState(false);
  // eslint-disable-next-line react-hooks/set-state-in-effect -- A second drawing is what it is for.
  useEffect(() => setDrawn(true), []);
  return isDrawn ? children : null;
}
