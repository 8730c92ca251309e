export { defaultSettings, type AppSettings, forgottenUserSettings, ItemKeys } from './appSettings';
export {
  clearSettings,
  removeAllItems,
  getSetting,
  loadSettings,
  getItem,
  onItemUpdate,
  removeItem,
  setItem,
} from './items';
export { SettingsContext, SettingsProvider, useGetSettings, useSettings } from './useSettings';
export { Deferred, usePersistedState, usePromise } from './usePersistedState';
