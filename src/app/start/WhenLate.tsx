import { useEffect, useState, type ReactNode } from 'react';

/** Mostly nothing has to be waited for, and what tells of waiting would only flicker. */
const PATIENCE_MS = 300;

export function WhenLate({ children }: { children: ReactNode }) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLate ? children : null;
}
