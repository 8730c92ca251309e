import { useState } from 'react';

import { Swiper } from '@/components';
import { useDeferredData } from '@/core/attribution';

import { PairingIntroCommon } from '../invitation/PairingIntroCommon';
import type { InnerFlowProps } from './flowProps';
import { DeeplinkPairing, ManualPairing, SenderPairing } from './innerSequences';

const SEQUENCES = { accepted: DeeplinkPairing, declined: ManualPairing };

/** Offers whoever came by an invitation to accept it with one tap; others pair by codes. */
export function DeferredLinkingPairing(flow: InnerFlowProps) {
  const { deferredData, setDeferredData } = useDeferredData();
  const { partnerPairingCode } = deferredData;
  const [invitation] = useState(partnerPairingCode);
  const [reply, setReply] = useState<keyof typeof SEQUENCES>();
  const Sequence = reply ? SEQUENCES[reply] : SenderPairing;

  const decline = () => {
    // Links that ask to pair would lead back to the same invitation.
    setDeferredData({ partnerPairingCode: undefined, shouldIgnore: true });
    setReply('declined');
  };

  return (
    <Swiper>
      {invitation ? (
        <PairingIntroCommon
          partnerPairingCode={invitation}
          onTwained={() => setReply('accepted')}
          onPairWithSomeoneElse={decline}
          close={flow.close}
          skip={flow.canExit ? undefined : flow.onFinished}
        />
      ) : null}
      <Sequence flow={flow} isReceiver={Boolean(partnerPairingCode)} />
    </Swiper>
  );
}
