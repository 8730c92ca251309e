import { Keyboard } from 'react-native';

import { useDeferredData } from '@/core/attribution';
import { useTask } from '@/core/hooks';
import { useModalManager } from '@/navigation/modals';

import { CODE_LENGTH } from '../linking/pairingCode';
import { usePairOrTell } from '../linking/usePairOrTell';
import { forgetPairingDraft, usePairingDraft } from '../usePairingDraft';
import { InvalidCodeModal } from './InvalidCodeModal';
import { useOnPartnerFound } from './useOnPartnerFound';

interface Options {
  isVisible?: boolean;
  next?: () => void;
}

/** The partner's code as it is typed, and the step that pairs with it. */
export function usePartnerCode({ isVisible, next }: Options) {
  const [code, setCode] = usePairingDraft('code');
  const { partnerPairingCode } = useDeferredData().deferredData;
  const { running, run } = useTask<'pair'>();
  const { show } = useModalManager();
  const pairOrTell = usePairOrTell();
  const isPairing = Boolean(running);

  const goOn = () => {
    forgetPairingDraft();
    next?.();
  };
  useOnPartnerFound(goOn, Boolean(isVisible) && !isPairing);

  const pair = () => {
    if (code && code.length < CODE_LENGTH) return;
    // It would lie over what the user is told.
    Keyboard.dismiss();
    if (!code) show(<InvalidCodeModal />);
    else
      void run('pair', async () => {
        if ((await pairOrTell(code, partnerPairingCode)).completed) goOn();
      });
  };

  return { code, setCode, isPairing, pair, isComplete: code.length === CODE_LENGTH };
}
