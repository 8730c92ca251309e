import { UserApi } from '@/core/api';
import { getCurrentUser, setDisplayName } from '@/core/identity';
import { loginServices, setUserProperties } from '@/core/outsideServices';
import type { ProfileRecord } from '@contract/profile';

import { deviceInfo, userInfo } from './deviceInfo';

export async function refreshUserSession(userId: string) {
  const [device, user] = await Promise.all([deviceInfo(), userInfo(userId)]);
  const { data } = await UserApi.refreshSession({ device, user });
  return { response: data, user };
}

/** Renews the session of a user whom the service knows. It fails only when nobody is signed in. */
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
