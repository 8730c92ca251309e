import { useMemo } from 'react';

import { useAppSelector } from '@/core/store';
import { useTranslation } from '@/core/texts';

export interface CurrentPairing {
  /** Whether the user has a partner. */
  isTwained: boolean;
  name: string;
  partnerName: string;
  partnerUserId?: string;
  coupleId: string;
  /** The user's own code. */
  pairingCode: string;
}

/** The user and their partner. Missing names are replaced by "Me" and "My Partner". */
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

/** Both partners get the same id. Without a partner, it is the user's own id. */
export function toCoupleIdFromUserIds(userId: string, partnerUserId?: string | null): string {
  if (!partnerUserId) return userId;
  return userId > partnerUserId ? `${userId}:${partnerUserId}` : `${partnerUserId}:${userId}`;
}

/** Empty if nobody is signed in. */
export const useUserId = () => useAppSelector(state => state.profile.userId);

export const useCurrentLanguageTag = () =>
  useAppSelector(state => state.profile.locale?.languageTag);
