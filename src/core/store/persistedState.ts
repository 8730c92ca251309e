import { logError } from '@/core/logging';
import { buildSettings } from '@/lib/config';
import {
  getPlainStore,
  onOtherTabsChange,
  openEncryptedStore,
  type KeyValueStore,
} from '@/services/storage';

import { initialState, type RootState } from './rootReducer';
import { isRecord } from './slices/profileSlice';

const STORAGE_KEY = '-progress-reducer-';
const STATE_VERSION = 12;

/** Only data that belongs to the user is persisted. */
export const PERSISTED_SLICES = ['profile', 'streaks', 'ratings', 'questionsDrafts'] as const;

type PersistedState = Pick<RootState, (typeof PERSISTED_SLICES)[number]>;

/** A photo that wasn't uploaded yet has a local address, which is no longer valid. */
function dropUnsentPhotos(profile: Record<string, unknown>) {
  for (const field of ['userImg', 'coupleImg']) {
    const photo = profile[field];
    if (isRecord(photo) && !/^https?:/.test(String(photo.url))) delete profile[field];
  }
}

/**
 * Reads the state of the last run and migrates it to the current version. Anything that can't be read is
 * ignored, so that stored data can never keep the app from starting.
 */
export function readPersistedState(): Partial<PersistedState> {
  try {
    const text = reduxStorage.getItem(STORAGE_KEY);
    if (!text) return {};
    const { version, ...stored } = JSON.parse(text);
    const state = migrate(stored, version);
    if (isRecord(state.profile)) dropUnsentPhotos(state.profile);
    const slices = PERSISTED_SLICES.filter(slice => isRecord(state[slice]));
    // The slices of an older version may lack fields.
    return Object.fromEntries(
      slices.map(slice => [slice, Object.assign({}, initialState[slice], state[slice])]),
    );
  } catch (error) {
    logError(error, 'Could not read the persisted store');
    return {};
  }
}

let lastWritten: string | undefined;

/** Writes the slices that have changed. In browsers the others may have been written by another tab since. */
export function writePersistedState(state: PersistedState, changed: readonly string[]) {
  try {
    const others = reduxStorage.getItem(STORAGE_KEY) === lastWritten ? {} : readPersistedState();
    const slices = PERSISTED_SLICES.map(slice => [
      slice,
      (!changed.includes(slice) && others[slice]) || state[slice],
    ]);
    const text = JSON.stringify({ version: STATE_VERSION, ...Object.fromEntries(slices) });
    reduxStorage.setItem(STORAGE_KEY, text);
    lastWritten = text;
  } catch (error) {
    logError(error, 'Could not write the persisted store');
  }
}

/** Calls back with the state that another tab of the browser has just written. */
export const onOtherTabsState = (callback: (state: Partial<PersistedState>) => void) =>
  onOtherTabsChange(STORE_ID, () => callback(readPersistedState()));

type Stored = Record<string, unknown>;

const onlyPersisted = (state: Stored): Stored =>
  Object.fromEntries(
    PERSISTED_SLICES.filter(slice => slice in state).map(slice => [slice, state[slice]]),
  );

/** The streak used to live in a slice of the daily goal. */
function streaksFromDailyGoal(dailyGoal: unknown) {
  if (typeof dailyGoal !== 'object' || dailyGoal === null) return {};
  const { currentStreak, streakModalLastShown } = dailyGoal as Stored;
  return { currentStreak, streakCompleted: streakModalLastShown, streakModalLastShown };
}

/** Each function migrates the state to the version of its number. */
const migrations: [version: number, migrate: (state: Stored) => Stored][] = [
  [8, onlyPersisted],
  [9, state => ({ ...onlyPersisted(state), streaks: streaksFromDailyGoal(state.dailyGoal) })],
  [10, onlyPersisted],
  [11, onlyPersisted],
  [12, onlyPersisted],
];

const migrate = (state: Stored, storedVersion = -1): Stored =>
  migrations
    .filter(([version]) => version > storedVersion)
    .reduce((migrated, [, step]) => step(migrated), state);

const STORE_ID = 'twained-redux-storage';

let encryptedStore: KeyValueStore | undefined;

const getEncryptedStore = () =>
  (encryptedStore ??= openEncryptedStore(STORE_ID, buildSettings.GLOBAL_STORE_KEY));

/** Older versions used the plain store. Their state stays there until it is first written here. */
export const reduxStorage = {
  setItem(key: string, text: string) {
    getEncryptedStore().set(key, text);
    getPlainStore().remove(key);
    return true;
  },
  getItem: (key: string) => getEncryptedStore().getString(key) || getPlainStore().getString(key),
  removeItem: (key: string) => getEncryptedStore().remove(key),
  clear: () => getEncryptedStore().clearAll(),
};
