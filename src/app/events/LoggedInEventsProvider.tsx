import { useEffect, useState, type ReactNode } from 'react';

import { useLoggedInEvents } from './useLoggedInEvents';
import { useWaysIn } from './useWaysIn';

function WaysIn() {
  useWaysIn();
  return null;
}

interface Props {
  isSigningIn: boolean;
  children: ReactNode;
}

export function LoggedInEventsProvider({ isSigningIn, children }: Props) {
  useLoggedInEvents();
  // What started the app opens its screen, for which the navigators have to be in place.
  const [isInPlace, setInPlace] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setInPlace(true));
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      {children}
      {isInPlace && !isSigningIn ? <WaysIn /> : null}
    </>
  );
}
