import { UserApi } from '@/core/api';
import { getTimezoneOffsetInMinutes } from '@/core/dates';
import { getCurrentUser, setDisplayName } from '@/core/identity';
import { logError } from '@/core/logging';
import { loginServices, setUserProperties } from '@/core/outsideServices';
import { loadSettings } from '@/core/settings';
import { getTimezone } from '@/lib/locale';
import type { ProfileRecord } from '@contract/profile';
import type { Capabilities } from '@contract/user';

import { deviceInfo, userInfo } from './deviceInfo';

export async function initializeUser(userId: string, capabilities: Capabilities) {
  const [device, user] = await Promise.all([deviceInfo(), userInfo(userId)]);
  const settings = loadSettings();
  const { data } = await UserApi.init({ device, user, settings, capabilities });
  return { response: data, user };
}

/** Registers a new user with the service. Without a profile in the result, that has failed. */
export async function initUser(capabilities: Capabilities): Promise<{ profile?: ProfileRecord }> {
  try {
    const current = await getCurrentUser();
    if (!current || current.error) return {};
    const { userId, email, hasAccount } = current;
    const { notificationsEnabled } = await loginServices(userId, email);
    const { response, user } = await initializeUser(userId, capabilities);
    if (!response) return {};
    const profile = {
      ...response.profile,
      userId,
      hasAccount,
      firstTimeZone: getTimezone(),
      firstTimeZoneInMinutes: getTimezoneOffsetInMinutes(),
    };
    void setUserProperties({ notificationsEnabled, profile, user });
    if (profile.name) void setDisplayName(profile.name);
    return { profile };
  } catch (error) {
    logError(error, 'error initialising user');
    return {};
  }
}

export async function refreshUserSession(userId: string) {
  const [device, user] = await Promise.all([deviceInfo(), userInfo(userId)]);
  const { data } = await UserApi.refreshSession({ device, user });
  return { response: data, user };
}

/** Renews the session of a user whom the service knows. It throws only when no user is signed in. */
export async function refreshUserState(): Promise<{ profile?: ProfileRecord }> {
  const current = await getCurrentUser();
  if (!current || current.error) throw new Error(`user does not exist ${current?.error ?? ''}`);
  const { userId, email } = current;
  const [{ notificationsEnabled }, { response, user }] = await Promise.all([
    loginServices(userId, email),
    refreshUserSession(userId),
  ]);
  const profile = response?.profile;
  if (!profile) return {};
  void setUserProperties({ notificationsEnabled, profile, user });
  if (profile.name) void setDisplayName(profile.name);
  return { profile };
}
