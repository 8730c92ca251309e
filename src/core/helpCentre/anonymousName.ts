import { nativeBuildVersion } from 'expo-application';
import { Platform } from 'react-native';

import { getTimezone } from '@/lib/locale';
import { appVersion } from '@/lib/utils';

/** Tells the support team at a glance who writes, and from what. */
export const anonymousName = (name?: string | null, userId?: string | null) =>
  [
    name || 'name not set',
    userId || 'userId',
    Platform.OS,
    `${appVersion()}/${nativeBuildVersion ?? ''}`,
    getTimezone(),
  ].join(' | ');
