import { useEffect, useState } from 'react';

/** The slide takes 300 of them; after the rest a second tap on the page before has passed. */
const ARRIVAL_MS = 450;

/** Whether a page has been in sight for long enough to be pressed on purpose. The first page is there at once. */
export function useHasArrived(isVisible: boolean) {
  const [hasArrived, setArrived] = useState(isVisible);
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
