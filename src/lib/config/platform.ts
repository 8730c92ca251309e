import { Platform } from 'react-native';

export const dev = (): boolean => __DEV__;
export const android = (): boolean => Platform.OS === 'android';
export const ios = (): boolean => Platform.OS === 'ios';
/** Every browser with the engine of Safari, such as all on iPhones. */
export const safari = (): boolean => Platform.OS === 'web' && navigator.vendor.startsWith('Apple');

/** Starts a playground for developers instead of the app. */
export const USE_SCRAP = __DEV__ && process.env.EXPO_PUBLIC_USE_SCRAP === 'true';
