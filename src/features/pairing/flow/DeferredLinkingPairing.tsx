import { useState } from 'react';

import { Swiper } from '@/components';
import { useDeferredData } from '@/core/invitation';

import { NewPartnerPairing } from '../code/NewPartnerPairing';
import { PairingIntroCommon } from '../invitation/PairingIntroCommon';
import { PageSequence, type InnerFlowProps } from './PageSequence';
import {
  acceptedSequence,
  declinedSequence,
  PairingScreenType,
  senderSequence,
} from './pageSequences';

interface Props {
  flow: InnerFlowProps;
  isReceiver: boolean;
}

/** For users who invite their partner. */
const SenderPairing = ({ flow }: Props) => (
  <PageSequence
    flow={flow}
    names={senderSequence(flow.facts)}
    backFrom={flow.facts.withQuestion ? 2 : 1}
    CodePage={NewPartnerPairing}
    unskippable={['intro']}
  />
);
SenderPairing.displayName = PairingScreenType.Name;

/** For users who have declined an invitation. */
const ManualPairing = ({ flow, isReceiver }: Props) => (
  <PageSequence
    flow={flow}
    names={declinedSequence(flow.facts)}
    CodePage={NewPartnerPairing}
    unskippable={flow.facts.withQuestion ? ['code'] : []}
    isReceiver={isReceiver}
  />
);
ManualPairing.displayName = PairingScreenType.Intro;

/** For users who have accepted an invitation. */
const DeeplinkPairing = ({ flow, isReceiver }: Props) => (
  <PageSequence
    flow={flow}
    names={acceptedSequence(flow.facts)}
    backFrom={2}
    CodePage={NewPartnerPairing}
    isReceiver={isReceiver}
  />
);
DeeplinkPairing.displayName = PairingScreenType.Complete;

const SEQUENCES = { accepted: DeeplinkPairing, declined: ManualPairing };

/** Lets invited users accept the invitation with one tap. Others pair by entering a code. */
export function DeferredLinkingPairing(flow: InnerFlowProps) {
  const { deferredData, setDeferredData } = useDeferredData();
  const { partnerPairingCode } = deferredData;
  const [invitation] = useState(partnerPairingCode);
  const [reply, setReply] = useState<keyof typeof SEQUENCES>();
  const Sequence = reply ? SEQUENCES[reply] : SenderPairing;

  const decline = () => {
    // Ignore later links that ask to pair, as they would show the same invitation again.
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
