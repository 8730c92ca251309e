import { useMemo } from 'react';

import { useAppSelector } from '@/core/store';
import { useTranslation } from '@/core/texts';

import { toCoupleIdFromUserIds } from './profileSelectors';

export interface CurrentPairing {
  /** Linked with a partner. */
  isTwained: boolean;
  name: string;
  partnerName: string;
  partnerUserId?: string;
  coupleId: string;
  /** The user's own code. */
  pairingCode: string;
}

/** The couple as all features see it; a missing name is "Me" or "My Partner". */
export function useCurrentPairing(): CurrentPairing {
  const t = useTranslation();
  const { pairingCompleted, name, partnerName, partnerUserId, userId, pairingCode } =
    useAppSelector(state => state.profile);
  return useMemo(
    () => ({
      isTwained: Boolean(pairingCompleted),
      name: name || t('misc.placeholder_me'),
      partnerName: partnerName || t('misc.placeholder_partner'),
      partnerUserId: partnerUserId ?? undefined,
      coupleId: toCoupleIdFromUserIds(userId, partnerUserId),
      pairingCode,
    }),
    [t, pairingCompleted, name, partnerName, partnerUserId, userId, pairingCode],
  );
}
