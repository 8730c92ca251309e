import { useCallback } from 'react';

import { Button, Card, Filler, Label } from '@/components';
import { PairingApi } from '@/core/api';
import { useDeferredData } from '@/core/attribution';
import { logError } from '@/core/logging';
import { answerOnboarding, changeProfile, sendOnboardingAnswers } from '@/core/profile';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useModalManager } from '@/navigation/modals';
import type { PairRequest } from '@contract/pairing';

import { forgetPairingDraft } from '../usePairingDraft';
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

/** Saves the name that the partner will see. If that fails, the name is sent later, like the onboarding's answers. */
export function usePairingInit() {
  const saveName = useCallback(async (name: string) => {
    const { error } = await PairingApi.init(name);
    if (!error) return void (await changeProfile({ name }));
    logError(error, 'pair init error');
    await answerOnboarding({ name });
  }, []);
  return { saveName };
}
