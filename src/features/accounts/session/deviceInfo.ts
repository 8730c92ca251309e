import { nativeBuildVersion } from 'expo-application';
import { modelId, modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

import { getTimezoneOffsetInMinutes } from '@/core/dates';
import { getCurrentEmail } from '@/core/identity';
import { getPushToken } from '@/core/messaging';
import { getThirdPartyInfo } from '@/core/outsideServices';
import { getCountryCode, getLanguageCode, getTimezone } from '@/lib/locale';
import { appVersion, promiseTimeout } from '@/lib/utils';
import type { ClientUserInfo, DeviceInfo } from '@contract/user';

import { getUniqueId } from './deviceIds';

const PUSH_TOKEN_MS = 3000;
const NONE = 'none';

const fullVersion = () => [appVersion(), nativeBuildVersion].filter(Boolean).join('.');

/** What the REST service is told of the device. */
export async function deviceInfo(): Promise<DeviceInfo> {
  const token = getPushToken().catch(() => NONE);
  const [uniqueId, pushToken] = await Promise.all([
    getUniqueId(),
    promiseTimeout(token, NONE, 'getPushToken', PUSH_TOKEN_MS),
  ]);
  return {
    uniqueId: uniqueId ?? '',
    deviceId: modelId ?? modelName ?? '',
    appVersion: fullVersion(),
    osVersion: osVersion ?? '',
    pushToken: pushToken || NONE,
    platform: Platform.OS,
    countryCode: getCountryCode() ?? '',
    languageCode: getLanguageCode() ?? '',
  };
}

/** What it is told of the user, with their ids at outside services. */
export const userInfo = async (userId: string): Promise<ClientUserInfo> => ({
  userId,
  email: getCurrentEmail(),
  timezone: getTimezone(),
  timezoneOffset: getTimezoneOffsetInMinutes(),
  ...(await getThirdPartyInfo()),
});
