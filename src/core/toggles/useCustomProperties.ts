import { useMemo } from 'react';

import { daysToNow } from '@/core/dates';
import { toCoupleIdFromUserIds, useProfile } from '@/core/profile';

/** What the experiment service is told of the user, so that it can choose who takes part. */
export interface CustomProperties {
  /** Whole days since the profile was created. */
  activeForDays: number;
  firstSeen: string;
  firstTimeZone?: string;
  firstTimeZoneInMinutes?: number;
  twained: 'twained' | 'untwained';
  coupleId: string;
  geoIpCountry?: string;
  geoIpRegion?: string;
}

export function useCustomProperties(): CustomProperties {
  const { profile } = useProfile();
  const { created, firstTimeZone, firstTimeZoneInMinutes, geoLocation } = profile;
  const { pairingCompleted, userId, partnerUserId } = profile;

  return useMemo(() => {
    const createdAt = created ? new Date(created) : new Date();
    return {
      activeForDays: daysToNow(createdAt),
      firstSeen: createdAt.toISOString(),
      firstTimeZone,
      firstTimeZoneInMinutes,
      twained: pairingCompleted ? 'twained' : 'untwained',
      coupleId: toCoupleIdFromUserIds(userId, partnerUserId),
      ...(geoLocation && {
        geoIpCountry: geoLocation.firstCountry,
        geoIpRegion: geoLocation.firstRegion,
      }),
    };
  }, [
    created,
    firstTimeZone,
    firstTimeZoneInMinutes,
    geoLocation,
    pairingCompleted,
    userId,
    partnerUserId,
  ]);
}
