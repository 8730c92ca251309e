import { useEffect, useRef } from 'react';

import { useAppState } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { useEffectEvent } from '@/lib/hooks';

import { usePairingStatus } from '../linking/usePairingStatus';

const ASK_EVERY_MS = 2000;

/**
 * Calls back once when the user has a partner: they may have typed the user's code. Nobody tells the
 * app, so it asks for as long as the user can see the page.
 */
export function useOnPartnerFound(callback: () => void, isWaiting: boolean) {
  const { isTwained } = useCurrentPairing();
  const isInSight = useAppState() !== 'background';
  usePairingStatus({ isOff: !isWaiting || !isInSight, interval: ASK_EVERY_MS });

  const isTold = useRef(false);
  const tell = useEffectEvent(callback);
  useEffect(() => {
    if (!isTwained || !isWaiting || isTold.current) return;
    isTold.current = true;
    tell();
  }, [isTwained, isWaiting]);
}
