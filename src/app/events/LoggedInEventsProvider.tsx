import { useEffect, useState, type ReactNode } from 'react';

import { useLoggedInEvents } from './useLoggedInEvents';

function LoggedInEvents() {
  useLoggedInEvents();
  return null;
}

/** What started the app opens its screen, for which the navigators have to be in place. */
export function LoggedInEventsProvider({ children }: { children: ReactNode }) {
  const [isInPlace, setInPlace] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setInPlace(true));
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      {children}
      {isInPlace && <LoggedInEvents />}
    </>
  );
}
