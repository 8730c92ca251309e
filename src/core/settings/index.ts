export { defaultSettings, type AppSettings } from './appSettings';
export { clearSettings } from './clearSettings';
export { getItem, onItemUpdate, removeItem, setItem } from './items';
export { getSetting, loadSettings } from './loadSettings';
export { SettingsContext, SettingsProvider } from './SettingsProvider';
export { usePersistedState } from './usePersistedState';
export { Deferred, usePromise } from './usePromise';
export { useGetSettings, useSettings } from './useSettings';
export { sleep as wait } from '@/lib/utils';
