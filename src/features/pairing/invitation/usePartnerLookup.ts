import { useEffect, useState } from 'react';

import { useProfile } from '@/core/profile';
import { useEffectEvent } from '@/lib/hooks';
import { sleep } from '@/lib/utils';
import type { ProfileOfCode } from '@contract/profileRequests';

import { isSameCode } from '../linking/pairingRules';

/** Lets the loading view be seen, instead of a flicker. */
const SHORTEST_MS = 250;

/**
 * Looks up who sent the invitation. When the user has a partner by now, it calls `close` and returns no
 * sender.
 */
export function usePartnerLookup(code: string | undefined, close?: () => void) {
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
      await sleep(SHORTEST_MS);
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
