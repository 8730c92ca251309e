import { NewPartnerPairing } from '../code/NewPartnerPairing';
import { PairingScreenType } from '../PairingScreenType';
import type { InnerFlowProps } from './flowProps';
import { PageSequence } from './PageSequence';
import { acceptedSequence, declinedSequence, senderSequence } from './pageSequences';

interface Props {
  flow: InnerFlowProps;
  isReceiver: boolean;
}

/** For whoever invites. */
export const SenderPairing = ({ flow }: Props) => (
  <PageSequence
    flow={flow}
    names={senderSequence(flow.facts)}
    backFrom={flow.facts.withQuestion ? 2 : 1}
    CodePage={NewPartnerPairing}
    unskippable={['intro']}
  />
);
SenderPairing.displayName = PairingScreenType.Name;

/** For whoever has declined an invitation. */
export const ManualPairing = ({ flow, isReceiver }: Props) => (
  <PageSequence
    flow={flow}
    names={declinedSequence(flow.facts)}
    CodePage={NewPartnerPairing}
    unskippable={flow.facts.withQuestion ? ['code'] : []}
    isReceiver={isReceiver}
  />
);
ManualPairing.displayName = PairingScreenType.Intro;

/** For whoever has accepted an invitation. */
export const DeeplinkPairing = ({ flow, isReceiver }: Props) => (
  <PageSequence
    flow={flow}
    names={acceptedSequence(flow.facts)}
    backFrom={2}
    CodePage={NewPartnerPairing}
    isReceiver={isReceiver}
  />
);
DeeplinkPairing.displayName = PairingScreenType.Complete;
