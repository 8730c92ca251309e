export { defaultSettings, type AppSettings } from './appSettings';
export { clearSettings, getSetting, loadSettings } from './loadSettings';
export { getItem, onItemUpdate, removeItem, setItem } from './items';
export { SettingsContext, SettingsProvider } from './SettingsProvider';
export { usePersistedState, Deferred, usePromise } from './usePersistedState';
export { useGetSettings, useSettings } from './useSettings';
export { sleep as wait } from '@/lib/utils';
export { forgottenUserSettings, ItemKeys } from './perUser';
