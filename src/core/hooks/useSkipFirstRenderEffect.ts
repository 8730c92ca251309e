import { useEffect, useRef, type DependencyList } from 'react';

/** An effect that doesn't run after the first render; what `fn` returns is not used. */
export const useSkipFirstRenderEffect = (fn: () => unknown, inputs?: DependencyList): void => {
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) isFirst.current = false;
    else fn();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller lists what matters
  }, inputs);
};
