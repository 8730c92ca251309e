import { useMemo } from 'react';

import { useProfile } from '@/core/profile';

import { toCustomProperties, type CustomProperties } from './customProperties';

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
