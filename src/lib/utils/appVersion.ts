import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

/** As the stores show it; a browser has only what the build was given. */
export const appVersion = (): string =>
  nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
