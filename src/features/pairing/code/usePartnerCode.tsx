import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';

import { useAppState, useTask } from '@/core/hooks';
import { useDeferredData } from '@/core/invitation';
import { sendOnboardingAnswers, useCurrentPairing } from '@/core/profile';
import { useEffectEvent } from '@/lib/hooks';
import { useModalManager } from '@/navigation/modals';

import { InvalidCodeModal } from '../linking/InvalidCodeModal';
import { CODE_LENGTH } from '../linking/pairingRules';
import { usePairingStatus } from '../linking/usePairingStatus';
import { usePairOrShowError } from '../linking/usePairOrShowError';
import { forgetPairingDraft, usePairingDraft } from '../usePairingDraft';

const ASK_EVERY_MS = 2000;

/**
 * Calls back once when the user has a partner: the partner may have typed the user's code. The service
 * doesn't report that, so the app polls while the page is visible.
 */
function useOnPartnerFound(callback: () => void, isWaiting: boolean) {
  const { isTwained } = useCurrentPairing();
  const isInSight = useAppState() !== 'background';
  usePairingStatus({ isOff: !isWaiting || !isInSight, interval: ASK_EVERY_MS });

  const hasCalledBack = useRef(false);
  const onFound = useEffectEvent(callback);
  useEffect(() => {
    if (!isTwained || !isWaiting || hasCalledBack.current) return;
    hasCalledBack.current = true;
    onFound();
  }, [isTwained, isWaiting]);
}

interface Options {
  isVisible?: boolean;
  next?: () => void;
}

/** The input for the partner's code, and a function that pairs with it. */
export function usePartnerCode({ isVisible, next }: Options) {
  const [code, setCode] = usePairingDraft('code');
  const { partnerPairingCode } = useDeferredData().deferredData;
  const { running, run } = useTask<'pair'>();
  const { show } = useModalManager();
  const pairOrShowError = usePairOrShowError();
  const isPairing = Boolean(running);

  const goOn = () => {
    forgetPairingDraft();
    void sendOnboardingAnswers();
    next?.();
  };
  useOnPartnerFound(goOn, Boolean(isVisible) && !isPairing);

  const pair = () => {
    if (code && code.length < CODE_LENGTH) return;
    // The keyboard would cover the alert.
    Keyboard.dismiss();
    if (!code) show(<InvalidCodeModal />);
    else
      void run('pair', async () => {
        if ((await pairOrShowError(code, partnerPairingCode)).completed) goOn();
      });
  };

  return { code, setCode, isPairing, pair, isComplete: code.length === CODE_LENGTH };
}
