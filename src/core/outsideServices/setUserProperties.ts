import { analytics } from '@/core/analytics';
import * as logging from '@/core/logging';
import * as messaging from '@/core/messaging';
import type { ProfileRecord } from '@contract/profile';
import type { ClientUserInfo } from '@contract/user';

import { answerOr } from './answerOr';
import { toListProperties, toUserProperties, type UserProperties } from './userProperties';

interface Facts {
  notificationsEnabled: boolean;
  profile?: ProfileRecord;
  user?: ClientUserInfo;
}

type SomeProperties = Partial<UserProperties> & Record<string, unknown>;

async function tellAnalyticsAndLogs(properties: SomeProperties) {
  logging.setUserProperties(properties);
  // Product analytics never learn a name. They send what they are told at once, or try to.
  const { name: _name, ...others } = properties;
  await answerOr(undefined, analytics.setUserProperties(others), 'setUserProperties');
}

/** Tells every outside service what the profile says about its user. */
export async function setUserProperties({ notificationsEnabled, profile }: Facts) {
  const properties = toUserProperties(profile, notificationsEnabled);
  messaging.setUserProperties(properties);
  for (const [name, values] of Object.entries(toListProperties(profile)))
    if (values) void analytics.setUserPropertyArray(name, values);
  await tellAnalyticsAndLogs(properties);
}

/** Properties beside those of the profile are welcome too. */
export async function updateUserProperties(properties: SomeProperties) {
  for (const [key, value] of Object.entries(properties)) messaging.setUserProperty(key, value);
  await tellAnalyticsAndLogs(properties);
}
