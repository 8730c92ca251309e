import { logError } from '@/core/logging';
import { getPlainStore, type KeyValueStore } from '@/services/storage';

import { type AppSettings, defaultSettings } from './appSettings';
import { getItem, getSettingsStore } from './items';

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
