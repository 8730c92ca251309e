import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';

import { android } from '@/lib/config';

/** The same for as long as the app is installed. */
export const getUniqueId = async () =>
  android() ? getAndroidId() : await getIosIdForVendorAsync();
