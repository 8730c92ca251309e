import { useEffect, useState } from 'react';

/** Mostly nothing has to be waited for, and what tells of waiting would only flicker. */
const PATIENCE_MS = 300;

/** Whether there is more than a moment to wait. */
export function useIsLate() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLate;
}
