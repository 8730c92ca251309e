import { useCallback } from 'react';

import { Button, Card, Filler, Label } from '@/components';
import { PairingApi } from '@/core/api';
import { useDeferredData } from '@/core/attribution';
import { logError } from '@/core/logging';
import { changeProfile, useProfile } from '@/core/profile';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useModalManager } from '@/navigation/modals';
import type { PairRequest } from '@contract/pairing';

import { forgetPairingDraft, readPairingDraft } from '../usePairingDraft';
import { usePairWith } from './usePairWith';

export function InvalidCodeModal() {
  const { hide } = useModalManager();
  return (
    <Card inline="p:20">
      <Label
        title2Bold
        center
        tr="partner-pairing.invalid-code_popup_title"
        accessibilityRole="header"
      />
      <Label body center tr="partner-pairing.invalid-code_popup_body" inline="mt:10" />
      <Filler height={20} />
      <Button dark tr="partner-pairing.invalid-code_popup_cta" onPress={hide} />
    </Card>
  );
}

/** Pairs, and shows an alert when that fails. */
export function usePairOrTell() {
  const pairWith = usePairWith();
  const { show } = useModalManager();
  const showErrorAlert = useShowErrorAlert();
  const { setDeferredData } = useDeferredData();
  const { saveName } = usePairingInit();
  const hasName = Boolean(useProfile().profile.name);

  return useCallback(
    async (pairingCode: string, linkCode?: string, mode?: PairRequest['mode']) => {
      // The name page also continues without a connection. Then the name must still be sent.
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

/** Saves the name that the partner will see. */
export function usePairingInit() {
  const saveName = useCallback(async (name: string) => {
    const first = await PairingApi.init(name);
    // Sending the name twice does no harm, so a lost connection gets a second try.
    const isLost = first.error && !first.status;
    const { error } = isLost ? await PairingApi.init(name) : first;
    if (error) logError(error, 'pair init error');
    else await changeProfile({ name });
  }, []);
  return { saveName };
}
