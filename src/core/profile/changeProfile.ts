import { ProfileApi } from '@/core/api';
import { applyPendingUpdates, onPendingUpdates, updateOptimistically } from '@/core/cache';
import { getIsEmailUser, hasAccount } from '@/core/identity';
import { logError } from '@/core/logging';
import type { ApiResult } from '@/core/requests';
import { ProfileActions, store } from '@/core/store';
import { withChanged } from '@/lib/utils';
import type { ProfileRecord } from '@contract/profile';

import { forgetUnsent, unsentAnswers } from './unsentAnswers';

export const PROFILE_KEY = '/profile';

/** The store's profile includes pending updates. This finds the profile without them. */
const withoutUpdates = new WeakMap<ProfileRecord, ProfileRecord>();

function getAcceptedProfile() {
  const { profile } = store.getState();
  return withoutUpdates.get(profile) ?? profile;
}

/** Stores a profile as the service has it, with all pending updates on top. */
function storeProfile(accepted: ProfileRecord) {
  const payload = applyPendingUpdates(accepted, PROFILE_KEY);
  withoutUpdates.set(payload, accepted);
  if (payload !== store.getState().profile)
    store.dispatch({ type: ProfileActions.REPLACE_PROFILE, payload });
}
onPendingUpdates(() => storeProfile(getAcceptedProfile()));

/** The number of changes that the service has accepted. */
let acceptedChanges = 0;

/**
 * Optimistic update of the profile. Without `send`, the service already has the change. Changes with the same scope
 * are sent one after the other; by default these are the changes of the same fields.
 */
export async function changeProfile<Data>(
  changes: Partial<ProfileRecord> | ((profile: ProfileRecord) => Partial<ProfileRecord>),
  send?: () => Promise<ApiResult<Data>>,
  scope?: string,
) {
  const changesOf = (profile: ProfileRecord) =>
    typeof changes === 'function' ? changes(profile) : changes;
  const update = (profile: ProfileRecord) => withChanged(profile, changesOf(profile));
  const fields = Object.keys(changesOf(getAcceptedProfile())).sort();
  const { result } = await updateOptimistically({
    matches: key => key === PROFILE_KEY,
    update,
    scope: `profile ${scope ?? fields}`,
    send,
    refetch: () => void fetchProfile(),
    commit() {
      acceptedChanges += 1;
      storeProfile(update(getAcceptedProfile()));
    },
  });
  return result;
}

/** Replaces the whole profile, except for answers that the service doesn't have yet. */
export const setProfile = (profile: ProfileRecord) =>
  storeProfile({
    ...profile,
    ...unsentAnswers(),
    hasAccount: hasAccount(),
    isSsoUser: !getIsEmailUser(),
  });

/** Requests for the profile are numbered, because a reply must not replace that of a later request. */
let lastRequest = 0;
let lastStored = 0;

/**
 * Fetches the profile and stores it. If a change was accepted during the request, the reply may lack it, so the
 * profile is fetched again.
 */
export async function fetchProfile(
  request: () => Promise<ApiResult<ProfileRecord>> = ProfileApi.get,
): Promise<ApiResult<ProfileRecord>> {
  const { userId } = store.getState().profile;
  const changesBefore = acceptedChanges;
  const number = ++lastRequest;
  const result = await request();
  // The user has signed out, and perhaps another one has signed in.
  if (userId && store.getState().profile.userId !== userId) return result;
  if (!result.data || number < lastStored) return result;
  if (acceptedChanges !== changesBefore) return fetchProfile();
  lastStored = number;
  setProfile(result.data);
  return result;
}

/** Changes the stored profile. With `persist`, the service's too; false if it refuses the change. */
export async function updateProfile(changes: Partial<ProfileRecord>, persist = false) {
  const send = persist ? () => ProfileApi.update(changes) : undefined;
  const { error } = await changeProfile(changes, send);
  if (error) logError(error, 'Error updating profile');
  else if (persist) forgetUnsent(Object.keys(changes));
  return !error;
}
