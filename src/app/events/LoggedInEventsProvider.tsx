import { useEffect, useState, type ReactNode } from 'react';

import { useSubscribeToRecommendationChanged } from '@/content/recommendations';
import { backgroundPart } from '@/core/lazyParts';
import { useAwaitPartnerName } from '@/core/profile';
import { useAuthStateMonitor, useFollowCouple, useUserRefresh } from '@/features/accounts/session';
import { useFollowConversations } from '@/features/conversations/useFollowConversations';
import { useMeterEvents } from '@/navigation/postActivity';

/** Runs while a user is signed in. The hooks run in this order. */
export function useLoggedInEvents() {
  useUserRefresh();
  useFollowCouple();
  useAwaitPartnerName();
  useAuthStateMonitor();
  useMeterEvents();
  useSubscribeToRecommendationChanged();
  useFollowConversations();
}

const IncomingNavigation = backgroundPart(() =>
  import('./IncomingNavigation').then(module => module.IncomingNavigation),
);

interface Props {
  isSigningIn: boolean;
  children: ReactNode;
}

export function LoggedInEventsProvider({ isSigningIn, children }: Props) {
  useLoggedInEvents();
  // The link or push that started the app opens its screen, so the navigators have to be mounted.
  const [isInPlace, setInPlace] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setInPlace(true));
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      {children}
      {isInPlace && !isSigningIn ? <IncomingNavigation /> : null}
    </>
  );
}
