import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { Platform } from 'react-native';

import { getTimezone } from '@/lib/locale';

const version = () => nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

/** Tells the support team at a glance who writes, and from what. */
export const anonymousName = (name?: string | null, userId?: string | null) =>
  [
    name || 'name not set',
    userId || 'userId',
    Platform.OS,
    `${version()}/${nativeBuildVersion ?? ''}`,
    getTimezone(),
  ].join(' | ');
