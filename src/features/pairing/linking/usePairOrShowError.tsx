import { useCallback } from 'react';

import { useDeferredData } from '@/core/invitation';
import { sendOnboardingAnswers } from '@/core/profile';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useModalManager } from '@/navigation/modals';
import type { PairRequest } from '@contract/pairing';

import { forgetPairingDraft } from '../usePairingDraft';
import { InvalidCodeModal } from './InvalidCodeModal';
import { usePairWith } from './usePairWith';

/** Pairs, and shows an alert when that fails. */
export function usePairOrShowError() {
  const pairWith = usePairWith();
  const { show } = useModalManager();
  const showErrorAlert = useShowErrorAlert();
  const { setDeferredData } = useDeferredData();

  return useCallback(
    async (pairingCode: string, linkCode?: string, mode?: PairRequest['mode']) => {
      // The partner should see the name, which may not have been sent yet.
      await sendOnboardingAnswers();
      const result = await pairWith(pairingCode, linkCode, mode);
      if (result.completed) {
        setDeferredData({ partnerPairingCode: undefined });
        forgetPairingDraft();
      } else if (result.isInvalid) show(<InvalidCodeModal />);
      else showErrorAlert({ source: 'pairing', error: result.error });
      return result;
    },
    [pairWith, show, showErrorAlert, setDeferredData],
  );
}
