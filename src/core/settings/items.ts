import { logError } from '@/core/logging';
import { buildSettings } from '@/lib/config';
import {
  keepUnwritten,
  openEncryptedStore,
  type KeyValueStore,
  getPlainStore,
} from '@/services/storage';

import { type AppSettings, defaultSettings } from './appSettings';

let settingsStore: KeyValueStore | undefined;

const getSettingsStore = () =>
  (settingsStore ??= keepUnwritten(
    openEncryptedStore('twained-settings-storage', buildSettings.SETTINGS_STORE_KEY),
    error => logError(error, 'Could not write a setting'),
  ));

/** Null when nothing is stored, or nothing that can be read. */
export function getItem<T>(key: string): T | null {
  const text = getSettingsStore().getString(key);
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch (error) {
    logError(error, `Could not read the stored ${key}`);
    return null;
  }
}

export const removeItem = (key: string) => getSettingsStore().remove(key);

export function setItem(key: string, value: unknown) {
  const text = JSON.stringify(value);
  // Nothing stands for an absent value in JSON.
  if (text === undefined) removeItem(key);
  else getSettingsStore().set(key, text);
}

/** Calls back after every write and removal of the key; returns what ends the subscription. */
export const onItemUpdate = <T>(key: string, callback: (value: T | null) => void) =>
  getSettingsStore().onChange(changed => {
    if (changed === key) callback(getItem<T>(key));
  });

function wipe(getStore: () => KeyValueStore) {
  try {
    getStore().clearAll();
    return true;
  } catch (error) {
    logError(error, 'Error clearing storage');
    return false;
  }
}

/** Wipes the settings and the plain store, each for itself; answers whether both are empty. */
export const clearSettings = async (): Promise<boolean> =>
  [getSettingsStore, getPlainStore].map(wipe).every(Boolean);

export const SETTINGS_KEY = 'SETTINGS_KEY';

export function loadSettings(): AppSettings {
  const stored = getItem<Partial<AppSettings>>(SETTINGS_KEY);
  return stored ? { ...defaultSettings, ...stored } : defaultSettings;
}

/** For code outside the screens. */
export const getSetting = <Key extends keyof AppSettings>(key: Key): AppSettings[Key] =>
  loadSettings()[key];
