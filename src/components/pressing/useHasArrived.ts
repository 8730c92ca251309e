import { useEffect, useState } from 'react';

/** The slide takes 300 of them; after the rest a second tap on what was there before has passed. */
const ARRIVAL_MS = 450;

/**
 * Whether a page or a dialog has been in sight for long enough to be pressed on purpose. What is visible from the
 * start has no way to come, unless told otherwise.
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
