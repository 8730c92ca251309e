import { Platform } from 'react-native';

export const dev = (): boolean => __DEV__;
export const android = (): boolean => Platform.OS === 'android';
export const ios = (): boolean => Platform.OS === 'ios';
