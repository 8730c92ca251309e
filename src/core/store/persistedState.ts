import { logError } from '@/core/logging';

import { isRecord } from './isRecord';
import { migrate, PERSISTED_SLICES, STATE_VERSION } from './migrations';
import { reduxStorage } from './reduxStorage';
import type { RootState } from './rootReducer';
import { streakInitialState } from './slices/streaksSlice';

const STORAGE_KEY = '-progress-reducer-';

type PersistedState = Pick<RootState, (typeof PERSISTED_SLICES)[number]>;

/** A photo that was still on its way to the service has an address of this device only. */
function dropUnsentPhotos(profile: Record<string, unknown>) {
  for (const field of ['userImg', 'coupleImg']) {
    const photo = profile[field];
    if (isRecord(photo) && !/^https?:/.test(String(photo.url))) delete profile[field];
  }
}

/**
 * What an earlier run left, brought to today's form. Whatever can't be read counts as absent:
 * nothing that is stored may keep the app from starting.
 */
export function readPersistedState(): Partial<PersistedState> {
  try {
    const text = reduxStorage.getItem(STORAGE_KEY);
    if (!text) return {};
    const { version, ...stored } = JSON.parse(text);
    const state = migrate(stored, version);
    if (isRecord(state.profile)) dropUnsentPhotos(state.profile);
    const slices = PERSISTED_SLICES.filter(slice => isRecord(state[slice]));
    const restored = Object.fromEntries(slices.map(slice => [slice, state[slice]]));
    if (restored.streaks) restored.streaks = { ...streakInitialState, ...restored.streaks };
    return restored;
  } catch (error) {
    logError(error, 'Could not read the persisted store');
    return {};
  }
}

export function writePersistedState(state: PersistedState) {
  const slices = PERSISTED_SLICES.map(slice => [slice, state[slice]]);
  try {
    const text = JSON.stringify({ version: STATE_VERSION, ...Object.fromEntries(slices) });
    reduxStorage.setItem(STORAGE_KEY, text);
  } catch (error) {
    logError(error, 'Could not write the persisted store');
  }
}
