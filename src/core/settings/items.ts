import { logError } from '@/core/logging';
import { buildSettings } from '@/lib/config';
import {
  keepUnwritten,
  onOtherTabsChange,
  openEncryptedStore,
  type KeyValueStore,
  getPlainStore,
} from '@/services/storage';

import { type AppSettings, defaultSettings, ItemKeys } from './appSettings';

const STORE_ID = 'twained-settings-storage';

let settingsStore: KeyValueStore | undefined;

const getSettingsStore = () =>
  (settingsStore ??= keepUnwritten(
    openEncryptedStore(STORE_ID, buildSettings.SETTINGS_STORE_KEY),
    error => logError(error, 'Could not write a setting'),
  ));

/** Null if nothing is stored or if it can't be read. */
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

/** Removes everything that features store beside the settings. */
export const removeAllItems = () => Object.values(ItemKeys).forEach(removeItem);

export function setItem(key: string, value: unknown) {
  const text = JSON.stringify(value);
  // JSON has no text for undefined.
  if (text === undefined) removeItem(key);
  else getSettingsStore().set(key, text);
}

/** Calls back after each change of the key, in any tab. Returns a function that unsubscribes. */
export function onItemUpdate<T>(key: string, callback: (value: T | null) => void) {
  const listener = (changed: string) => {
    if (changed === key) callback(getItem<T>(key));
  };
  const unsubscribers = [
    getSettingsStore().onChange(listener),
    onOtherTabsChange(STORE_ID, listener),
  ];
  return () => unsubscribers.forEach(unsubscribe => unsubscribe());
}

function wipe(getStore: () => KeyValueStore) {
  try {
    getStore().clearAll();
    return true;
  } catch (error) {
    logError(error, 'Error clearing storage');
    return false;
  }
}

/** Clears the settings and the plain store independently. Resolves to whether both are empty. */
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
