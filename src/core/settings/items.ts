import { logError } from '@/core/logging';
import { buildSettings } from '@/lib/config';
import { keepUnwritten, openEncryptedStore, type KeyValueStore } from '@/services/storage';

let settingsStore: KeyValueStore | undefined;

export const getSettingsStore = () =>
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
