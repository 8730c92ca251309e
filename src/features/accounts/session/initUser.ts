import { nativeBuildVersion } from 'expo-application';
import { Platform } from 'react-native';

import { UserApi } from '@/core/api';
import { getTimezoneOffsetInMinutes } from '@/core/dates';
import { getCurrentEmail, getCurrentUser, setDisplayName } from '@/core/identity';
import { logError } from '@/core/logging';
import { getPushToken } from '@/core/messaging';
import { getThirdPartyInfo, loginServices, setUserProperties } from '@/core/outsideServices';
import { fetchProfile } from '@/core/profile';
import { loadSettings } from '@/core/settings';
import { getCountryCode, getLanguageCode, getTimezone } from '@/lib/locale';
import { appVersion, promiseTimeout } from '@/lib/utils';
import type { ProfileRecord } from '@contract/profile';
import type { Capabilities, ClientUserInfo, DeviceInfo } from '@contract/user';

import { getUniqueId } from './deviceIds';

async function initializeUser(userId: string, capabilities: Capabilities) {
  const [device, user] = await Promise.all([deviceInfo(), userInfo(userId)]);
  const settings = loadSettings();
  const { data } = await UserApi.init({ device, user, settings, capabilities });
  return data;
}

/** Registers a new user with the service. Without a profile in the result, that has failed. */
export async function initUser(capabilities: Capabilities): Promise<{ profile?: ProfileRecord }> {
  try {
    const current = await getCurrentUser();
    if (!current || current.error) return {};
    const { userId, email, hasAccount } = current;
    const { notificationsEnabled } = await loginServices(userId, email);
    const response = await initializeUser(userId, capabilities);
    if (!response) return {};
    const profile = {
      ...response.profile,
      userId,
      hasAccount,
      firstTimeZone: getTimezone(),
      firstTimeZoneInMinutes: getTimezoneOffsetInMinutes(),
    };
    void setUserProperties({ notificationsEnabled, profile });
    if (profile.name) void setDisplayName(profile.name);
    return { profile };
  } catch (error) {
    logError(error, 'error initialising user');
    return {};
  }
}

const withFirstTimeZone = (profile: ProfileRecord): ProfileRecord =>
  profile.firstTimeZone && profile.firstTimeZoneInMinutes
    ? profile
    : {
        ...profile,
        firstTimeZone: getTimezone(),
        firstTimeZoneInMinutes: getTimezoneOffsetInMinutes(),
      };

/** Renews the session and stores the profile that comes with it. */
export async function refreshUserSession(userId: string) {
  const [device, user] = await Promise.all([deviceInfo(), userInfo(userId)]);
  const { data: profile } = await fetchProfile(async () => {
    const { data } = await UserApi.refreshSession({ device, user });
    return { data: data?.profile && withFirstTimeZone(data.profile) };
  });
  return profile;
}

/** Renews the session of a user whom the service knows. It throws only when no user is signed in. */
export async function refreshUserState(): Promise<{ profile?: ProfileRecord }> {
  const current = await getCurrentUser();
  if (!current || current.error) throw new Error(`user does not exist ${current?.error ?? ''}`);
  const { userId, email } = current;
  const [{ notificationsEnabled }, profile] = await Promise.all([
    loginServices(userId, email),
    refreshUserSession(userId),
  ]);
  if (!profile) return {};
  void setUserProperties({ notificationsEnabled, profile });
  if (profile.name) void setDisplayName(profile.name);
  return { profile };
}

const PUSH_TOKEN_MS = 3000;
const NONE = 'none';

const fullVersion = () => [appVersion(), nativeBuildVersion].filter(Boolean).join('.');

/** The device's data for the REST service. */
async function deviceInfo(): Promise<DeviceInfo> {
  const token = getPushToken().catch(() => NONE);
  const [uniqueId, pushToken, { modelId, modelName, osVersion }] = await Promise.all([
    getUniqueId(),
    promiseTimeout(token, NONE, 'getPushToken', PUSH_TOKEN_MS),
    // In browsers it brings a large table, which the first screen would wait for.
    import('expo-device'),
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

/** The user's data for the REST service, with their ids in the outside services. */
const userInfo = async (userId: string): Promise<ClientUserInfo> => ({
  userId,
  email: getCurrentEmail(),
  timezone: getTimezone(),
  timezoneOffset: getTimezoneOffsetInMinutes(),
  ...(await getThirdPartyInfo()),
});
