import { useState } from 'react';

import { Error as ErrorView } from '@/components';
import { useDeferredData } from '@/core/attribution';
import { useOnChange } from '@/core/hooks';
import { runLater } from '@/lib/utils';
import { useShowErrorAlert } from '@/navigation/alerts';

import { PartnerPairing } from '../code/PartnerPairing';
import { usePairingStatus } from '../linking/usePairingStatus';
import type { InnerFlowProps } from './flowProps';
import { PageSequence } from './PageSequence';
import { oldSequence } from './pageSequences';

/** Pairs by codes. */
export function OldPairingFlow(flow: InnerFlowProps) {
  const { facts, question, isNewUser = false, isVisible = true, onFinished } = flow;
  const { loading, error, status } = usePairingStatus({ isOff: !isVisible });
  const showErrorAlert = useShowErrorAlert();
  const wasInvited = Boolean(useDeferredData().deferredData.partnerPairingCode);
  const [atStart] = useState({ wasInvited, isAnswered: Boolean(question?.hasUserAnswer) });

  const isAnsweredByPartner = Boolean(status?.pairingCompleted && question?.hasPartnerAnswer);
  const [isReceiver, setReceiver] = useState(isAnsweredByPartner);
  if (isAnsweredByPartner && !isReceiver) setReceiver(true);

  // With an earlier answer at hand, a failure must not take away what is being typed.
  const failure = status ? undefined : error;
  useOnChange(
    failure,
    () => {
      onFinished();
      runLater(() => showErrorAlert({ source: 'pairing', error: failure }), 0);
    },
    true,
  );
  if (failure) return <ErrorView source="pairing" error={failure} goBack={onFinished} />;

  return (
    <PageSequence
      flow={flow}
      names={oldSequence({ ...facts, ...atStart, isNewUser })}
      CodePage={PartnerPairing}
      loading={loading}
      isReceiver={isReceiver}
    />
  );
}
