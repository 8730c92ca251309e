import { useEffect, useRef } from 'react';

import { useOnRestart } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { useEffectEvent } from '@/lib/hooks';

import { useFindPartner } from '../linking/useFindPartner';

/**
 * Calls back once when the user has a partner: while the code was on its way to them, they may have
 * used it. Nobody tells the app, so it asks when the user comes back to it.
 */
export function useOnPartnerFound(callback: () => void, isWaiting: boolean) {
  const { isTwained } = useCurrentPairing();
  const findPartner = useFindPartner();
  useOnRestart(() => {
    if (isWaiting && !isTwained) void findPartner();
  });

  const isTold = useRef(false);
  const tell = useEffectEvent(callback);
  useEffect(() => {
    if (!isTwained || !isWaiting || isTold.current) return;
    isTold.current = true;
    tell();
  }, [isTwained, isWaiting]);
}
