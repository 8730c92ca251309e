import { useEffect, useState } from 'react';

import { useProfile } from '@/core/profile';
import { useEffectEvent } from '@/lib/hooks';
import { sleep } from '@/lib/utils';
import type { ProfileOfCode } from '@contract/profileRequests';

import { isSameCode } from '../linking/pairingCode';

/** Lets the loading view be seen, instead of a flicker. */
const SHORTEST_MS = 250;

/** Finds out whose invitation it is. Somebody who has a partner already is led away instead. */
export function usePartnerLookup(code: string | undefined, onHasPartner: () => void) {
  const { profile, getByPairingCode } = useProfile();
  const isInvitation = Boolean(code) && !isSameCode(code, profile.pairingCode);
  const [answer, setAnswer] = useState<{ code: string; partner?: ProfileOfCode }>();

  const leave = useEffectEvent(() => {
    if (profile.pairingCompleted) onHasPartner();
    return profile.pairingCompleted;
  });

  useEffect(() => {
    if (!code || !isInvitation) return undefined;
    let isCurrent = true;
    const lookUp = async () => {
      const partner = await getByPairingCode(code);
      if (!isCurrent || (partner && leave())) return;
      await sleep(SHORTEST_MS);
      if (isCurrent) setAnswer({ code, partner });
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
