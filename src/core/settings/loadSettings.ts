import { defaultSettings, type AppSettings } from './appSettings';
import { getItem } from './items';

export const SETTINGS_KEY = 'SETTINGS_KEY';

export function loadSettings(): AppSettings {
  const stored = getItem<Partial<AppSettings>>(SETTINGS_KEY);
  return stored ? { ...defaultSettings, ...stored } : defaultSettings;
}

/** For code outside the screens. */
export const getSetting = <Key extends keyof AppSettings>(key: Key): AppSettings[Key] =>
  loadSettings()[key];
