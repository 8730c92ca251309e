import { Loading, type PageProps } from '@/components';
import { Colors } from '@/core/theme';

import { PairingScreenType } from '../flow/pageSequences';
import { PairingIntro } from '../pages/PairingIntro';
import { PairingIntroReceiver, type InvitationProps } from './PairingIntroReceiver';
import { usePartnerLookup } from './usePartnerLookup';

type Props = Partial<PageProps> &
  Omit<InvitationProps, 'pairingCode' | 'onHasPartner'> & {
    partnerPairingCode?: string;
    /** Leaves the flow, where it can be skipped. */
    skip?: () => void;
    /** Closes what shows the flow. */
    close?: () => void;
  };

/** The first page for invited users. */
export function PairingIntroCommon({
  partnerPairingCode,
  next,
  skip,
  close,
  onTwained,
  onPairWithSomeoneElse,
}: Props) {
  const leave = () => (close ?? skip)?.();
  const { isLookingUp, partner } = usePartnerLookup(partnerPairingCode, close);
  const andGoOn = (choose: () => void) => () => {
    choose();
    next?.();
  };

  if (isLookingUp) return <Loading fill background={Colors.primaryColor} color={Colors.light} />;
  if (partner && partnerPairingCode && !partner.pairingCompleted)
    return (
      <PairingIntroReceiver
        partnerProfile={partner}
        pairingCode={partnerPairingCode}
        onTwained={andGoOn(onTwained)}
        onPairWithSomeoneElse={andGoOn(onPairWithSomeoneElse)}
        onHasPartner={leave}
      />
    );
  return <PairingIntro next={next} onSkip={skip} loading={false} />;
}
PairingIntroCommon.displayName = PairingScreenType.IntroCommon;
