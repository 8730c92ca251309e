import type { ProfileRecord } from '@contract/profile';
import type { ClientUserInfo } from '@contract/user';
import { analytics } from '@/core/analytics';
import * as logging from '@/core/logging';
import * as messaging from '@/core/messaging';
import { toListProperties, toUserProperties, type UserProperties } from './userProperties';

type Facts = { notificationsEnabled: boolean; profile?: ProfileRecord; user?: ClientUserInfo };

/** Product analytics never learn a name. */
const withoutName = ({ name: _name, ...properties }: Partial<UserProperties>) => properties;

/** Tells every outside service what the profile says about its user. */
export async function setUserProperties({ notificationsEnabled, profile }: Facts) {
  const properties = toUserProperties(profile, notificationsEnabled);
  await Promise.all([
    analytics.setUserProperties(withoutName(properties)),
    messaging.setUserProperties(properties),
    logging.setUserProperties(properties),
    ...Object.entries(toListProperties(profile)).map(
      ([name, values]) => values && analytics.setUserPropertyArray(name, values),
    ),
  ]);
}

/** Properties beside those of the profile are welcome too. */
export async function updateUserProperties(
  properties: Partial<UserProperties> & Record<string, unknown>,
) {
  await Promise.all([
    analytics.setUserProperties(withoutName(properties)),
    ...Object.entries(properties).map(([key, value]) => messaging.setUserProperty(key, value)),
    logging.setUserProperties(properties),
  ]);
}
