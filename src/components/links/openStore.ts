import { Linking, Platform } from 'react-native';

import { storeLinks } from '@/lib/config';

/** Shows the app's own page in the store. Nothing happens on a device without one. */
export async function openStore() {
  const link = storeLinks[Platform.OS];
  if (link) await Linking.openURL(link).catch(() => undefined);
}
