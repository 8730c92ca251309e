import { useCallback } from 'react';

import { useDeferredData } from '@/core/attribution';
import { useProfile } from '@/core/profile';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useModalManager } from '@/navigation/modals';
import type { PairRequest } from '@contract/pairing';

import { InvalidCodeModal } from '../code/InvalidCodeModal';
import { forgetPairingDraft, readPairingDraft } from '../usePairingDraft';
import { usePairingInit } from './usePairingInit';
import { usePairWith } from './usePairWith';

/** Pairs, and tells the user when that has failed. */
export function usePairOrTell() {
  const pairWith = usePairWith();
  const { show } = useModalManager();
  const showErrorAlert = useShowErrorAlert();
  const { setDeferredData } = useDeferredData();
  const { saveName } = usePairingInit();
  const hasName = Boolean(useProfile().profile.name);

  return useCallback(
    async (pairingCode: string, linkCode?: string, mode?: PairRequest['mode']) => {
      // The name page goes on without a connection; what was typed there is still to be sent.
      const { name } = readPairingDraft();
      if (name && !hasName) await saveName(name);

      const result = await pairWith(pairingCode, linkCode, mode);
      if (result.completed) {
        setDeferredData({ partnerPairingCode: undefined });
        forgetPairingDraft();
      } else if (result.isInvalid) show(<InvalidCodeModal />);
      else showErrorAlert({ source: 'pairing', error: result.error });
      return result;
    },
    [pairWith, saveName, hasName, show, showErrorAlert, setDeferredData],
  );
}
