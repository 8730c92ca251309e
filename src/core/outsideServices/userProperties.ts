import { Platform } from 'react-native';

import { daysToNow } from '@/core/dates';
import { toCoupleIdFromUserIds } from '@/core/profile';
import type { ProfileRecord } from '@contract/profile';

/** What the outside services are told about a user. */
export function toUserProperties(
  profile: ProfileRecord | undefined,
  notificationsEnabled: boolean,
) {
  const created = profile?.created ? new Date(profile.created) : new Date();
  return {
    platform_os: Platform.OS,
    hasPush: String(notificationsEnabled),
    coupleId: toCoupleIdFromUserIds(profile?.userId ?? '', profile?.partnerUserId),
    twained: profile?.pairingCompleted ? 'twained' : 'untwained',
    partnerId: profile?.partnerUserId || 'none',
    name: profile?.name || 'not set',
    hasAccount: String(Boolean(profile?.hasAccount)),
    firstSeen: created.toISOString(),
    firstTimeZone: profile?.firstTimeZone,
    firstTimeZoneInMinutes: profile?.firstTimeZoneInMinutes,
    hasProfilePhoto: String(Boolean(profile?.userImg?.url)),
    hasCouplePhoto: String(Boolean(profile?.coupleImg?.url)),
    activeForDays: profile ? daysToNow(created) : -1,
    staff: String(Boolean(profile?.staff)),
  };
}

export type UserProperties = ReturnType<typeof toUserProperties>;

const trackingNames = (options?: { trackingName: string }[]) =>
  options?.map(({ trackingName }) => trackingName);

/** The properties with several values, which only the product analytics take. */
export const toListProperties = (profile: ProfileRecord | undefined) => ({
  topics: trackingNames(profile?.topics),
  situations: trackingNames(profile?.situations),
  hdyhau: trackingNames(profile?.attribution && [profile.attribution]),
});
