import { Platform } from 'react-native';

import { analytics } from '@/core/analytics';
import { daysToNow } from '@/core/dates';
import { hasAccount } from '@/core/identity';
import * as logging from '@/core/logging';
import * as messaging from '@/core/messaging';
import { toCoupleIdFromUserIds } from '@/core/profile';
import type { ProfileRecord } from '@contract/profile';

import { replyOr } from './thirdPartyInfo';

interface Facts {
  notificationsEnabled: boolean;
  profile?: ProfileRecord;
}

type SomeProperties = Partial<UserProperties> & Record<string, unknown>;

async function tellAnalyticsAndLogs(properties: SomeProperties) {
  logging.setUserProperties(properties);
  // Product analytics never get the name. They upload at once, which may take long.
  const { name: _name, ...others } = properties;
  await replyOr(undefined, analytics.setUserProperties(others), 'setUserProperties');
}

/** Sends the profile's user properties to all outside services. */
export async function setUserProperties({ notificationsEnabled, profile }: Facts) {
  const properties = toUserProperties(profile, notificationsEnabled);
  messaging.setUserProperties(properties);
  for (const [name, values] of Object.entries(toListProperties(profile)))
    if (values) void analytics.setUserPropertyArray(name, values);
  await tellAnalyticsAndLogs(properties);
}

/** Also takes properties that aren't part of the profile. */
export async function updateUserProperties(properties: SomeProperties) {
  for (const [key, value] of Object.entries(properties)) messaging.setUserProperty(key, value);
  await tellAnalyticsAndLogs(properties);
}

/** The user properties for the outside services. */
function toUserProperties(profile: ProfileRecord | undefined, notificationsEnabled: boolean) {
  const created = profile?.created ? new Date(profile.created) : new Date();
  return {
    platform_os: Platform.OS,
    hasPush: String(notificationsEnabled),
    coupleId: toCoupleIdFromUserIds(profile?.userId ?? '', profile?.partnerUserId),
    twained: profile?.pairingCompleted ? 'twained' : 'untwained',
    partnerId: profile?.partnerUserId || 'none',
    name: profile?.name || 'not set',
    hasAccount: String(hasAccount()),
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
const toListProperties = (profile: ProfileRecord | undefined) => ({
  topics: trackingNames(profile?.topics),
  situations: trackingNames(profile?.situations),
  hdyhau: trackingNames(profile?.attribution && [profile.attribution]),
});
