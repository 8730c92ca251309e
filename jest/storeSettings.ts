import { setItem, type AppSettings } from '@/core/settings';

/** What the device remembers when the app starts; everything else has its default. */
export const storeSettings = (settings: Partial<AppSettings>) => setItem('SETTINGS_KEY', settings);
