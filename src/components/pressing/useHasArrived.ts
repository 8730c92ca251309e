import { useEffect, useState } from 'react';

/** The slide takes 300 ms. The rest is for the second tap of a double tap on what was there before. */
const ARRIVAL_MS = 450;

/**
 * Whether a page or dialog has been visible long enough to be pressed on purpose. What is visible from the
 * start doesn't slide in, unless `wasThere` says otherwise.
 */
export function useHasArrived(isVisible: boolean, wasThere = isVisible) {
  const [hasArrived, setArrived] = useState(wasThere);
  useEffect(() => {
    if (!isVisible) return undefined;
    const timer = setTimeout(() => setArrived(true), ARRIVAL_MS);
    return () => {
      clearTimeout(timer);
      setArrived(false);
    };
  }, [isVisible]);
  return isVisible && hasArrived;
}
