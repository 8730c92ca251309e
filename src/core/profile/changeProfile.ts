import { ProfileApi } from '@/core/api';
import { getIsEmailUser, hasAccount } from '@/core/identity';
import { logError } from '@/core/logging';
import type { ApiResult } from '@/core/requests';
import { ProfileActions, store } from '@/core/store';
import type { ProfileRecord, UserInfo } from '@contract/profile';

import { forgetUnsent, unsentAnswers } from './unsentAnswers';

type Sent = Promise<ApiResult>;

const change = (payload: Partial<ProfileRecord>) =>
  store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload });

/** How many changes the service has taken. */
let changesTaken = 0;
export const countChange = () => void (changesTaken += 1);

/** The service's profile. A reply that was written before the latest change is out of date: it is asked for again. */
export async function fetchProfile(): Promise<ApiResult<ProfileRecord>> {
  const before = changesTaken;
  const result = await ProfileApi.get();
  return result.data && before !== changesTaken ? fetchProfile() : result;
}

/** Stores a whole profile; nothing of the one before stays but answers that are still to be sent. */
export function setProfile(profile: ProfileRecord) {
  const payload = {
    ...profile,
    ...unsentAnswers(),
    hasAccount: hasAccount(),
    isSsoUser: !getIsEmailUser(),
  };
  store.dispatch({ type: ProfileActions.REPLACE_PROFILE, payload });
}

/** The fields that still hold what was sent get their earlier values back, unless another user is here. */
function putBack(sent: Partial<ProfileRecord>, before: ProfileRecord) {
  const now = store.getState().profile;
  if (now.userId !== before.userId) return;
  const names = (Object.keys(sent) as (keyof ProfileRecord)[]).filter(
    name => now[name] === sent[name],
  );
  change(Object.fromEntries(names.map(name => [name, before[name]])));
}

/**
 * Changes the stored profile at once, and the service's too when asked. What the service refuses is
 * put back; false tells of it.
 */
export async function updateProfile(changes: Partial<ProfileRecord>, persist = false) {
  const before = store.getState().profile;
  change(changes);
  if (!persist) return true;
  const { error } = await ProfileApi.update(changes);
  if (error) {
    logError(error, 'Error updating profile');
    putBack(changes, before);
  } else {
    countChange();
    forgetUnsent(Object.keys(changes));
  }
  return !error;
}

/** Changes answers about the user at once; refused ones are put back, and false tells of it. */
export async function changeUserInfo(userInfo: UserInfo, send: () => Sent, name = 'user info') {
  const before = store.getState().profile;
  store.dispatch({ type: ProfileActions.UPDATE_USER_INFO, payload: userInfo });
  const sent = store.getState().profile.userInfo;
  const { error } = await send();
  if (error) {
    logError(error, `Error setting ${name}`);
    putBack({ userInfo: sent }, before);
  } else countChange();
  return !error;
}

/**
 * Changes a field at once and puts the old value back when the service refuses, unless the field
 * has changed again meanwhile. Answers the service's error.
 */
export async function changeUnlessRefused<Field extends keyof ProfileRecord>(
  field: Field,
  value: ProfileRecord[Field],
  send: () => Sent,
) {
  const before = store.getState().profile;
  change({ [field]: value });
  const { error } = await send();
  if (error) putBack({ [field]: value }, before);
  return error;
}
