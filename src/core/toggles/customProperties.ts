import { useMemo } from 'react';

import { daysToNow } from '@/core/dates';
import { toCoupleIdFromUserIds, useProfile } from '@/core/profile';
import type { ProfileRecord } from '@contract/profile';

/** The user's properties for the experiment service, which uses them to assign variants. */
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

type Source = Pick<
  ProfileRecord,
  | 'created'
  | 'firstTimeZone'
  | 'firstTimeZoneInMinutes'
  | 'geoLocation'
  | 'pairingCompleted'
  | 'userId'
  | 'partnerUserId'
>;

export function toCustomProperties(profile: Source): CustomProperties {
  const { created, firstTimeZone, firstTimeZoneInMinutes, geoLocation } = profile;
  const createdAt = created ? new Date(created) : new Date();
  return {
    activeForDays: daysToNow(createdAt),
    firstSeen: createdAt.toISOString(),
    firstTimeZone,
    firstTimeZoneInMinutes,
    twained: profile.pairingCompleted ? 'twained' : 'untwained',
    coupleId: toCoupleIdFromUserIds(profile.userId, profile.partnerUserId),
    ...(geoLocation && {
      geoIpCountry: geoLocation.firstCountry,
      geoIpRegion: geoLocation.firstRegion,
    }),
  };
}

export function useCustomProperties(): CustomProperties {
  const { profile } = useProfile();
  const { created, firstTimeZone, firstTimeZoneInMinutes, geoLocation } = profile;
  const { pairingCompleted, userId, partnerUserId } = profile;

  return useMemo(
    () =>
      toCustomProperties({
        created,
        firstTimeZone,
        firstTimeZoneInMinutes,
        geoLocation,
        pairingCompleted,
        userId,
        partnerUserId,
      }),
    [
      created,
      firstTimeZone,
      firstTimeZoneInMinutes,
      geoLocation,
      pairingCompleted,
      userId,
      partnerUserId,
    ],
  );
}
