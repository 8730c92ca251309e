export { defaultSettings, type AppSettings } from './appSettings';
export { clearSettings, getSetting, loadSettings } from './loadSettings';
export { getItem, onItemUpdate, removeItem, setItem } from './items';
export { SettingsContext, SettingsProvider, useGetSettings, useSettings } from './useSettings';
export { Deferred, usePersistedState, usePromise } from './usePersistedState';
export { sleep as wait } from '@/lib/utils';
export { forgottenUserSettings, ItemKeys } from './perUser';
