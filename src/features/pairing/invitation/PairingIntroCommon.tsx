import { useEffect, useState } from 'react';

import { Loading, type PageProps } from '@/components';
import { useProfile } from '@/core/profile';
import { Colors } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';
import { sleep } from '@/lib/utils';
import type { ProfileOfCode } from '@contract/profileRequests';

import { PairingScreenType } from '../flow/pageSequences';
import { isSameCode } from '../linking/pairingRules';
import { PairingIntro } from '../pages/PairingIntro';
import { PairingIntroReceiver, type InvitationProps } from './PairingIntroReceiver';

type Props = Partial<PageProps> &
  Omit<InvitationProps, 'pairingCode' | 'onHasPartner'> & {
    partnerPairingCode?: string;
    /** Skips the flow; undefined if that isn't possible. */
    skip?: () => void;
    /** Closes the modal that contains the flow. */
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

/** Shows the loading view for at least this long, so that it doesn't flicker. */
const MIN_LOADING_MS = 250;

/**
 * Looks up who sent the invitation. When the user has a partner by now, it calls `close` and returns no
 * sender.
 */
function usePartnerLookup(code: string | undefined, close?: () => void) {
  const { profile, getByPairingCode } = useProfile();
  const isInvitation = Boolean(code) && !isSameCode(code, profile.pairingCode);
  const [answer, setAnswer] = useState<{ code: string; partner?: ProfileOfCode }>();

  const hasPartner = useEffectEvent(() => Boolean(profile.pairingCompleted));
  const leave = useEffectEvent(() => close?.());

  useEffect(() => {
    if (!code || !isInvitation) return undefined;
    let isCurrent = true;
    const lookUp = async () => {
      const partner = await getByPairingCode(code);
      if (!isCurrent) return;
      const isNeedless = partner && hasPartner();
      if (isNeedless) leave();
      await sleep(MIN_LOADING_MS);
      if (isCurrent) setAnswer({ code, partner: isNeedless ? undefined : partner });
    };
    void lookUp();
    return () => {
      isCurrent = false;
    };
  }, [code, isInvitation, getByPairingCode]);

  const isAnswered = answer?.code === code;
  return {
    isLookingUp: isInvitation && !isAnswered,
    partner: isAnswered ? answer?.partner : undefined,
  };
}
