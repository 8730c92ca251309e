import { Linking } from 'react-native';

/** False when the system has nothing that opens the link. */
export async function openUrl(link: string): Promise<boolean> {
  const canOpen = await Linking.canOpenURL(link);
  if (canOpen) await Linking.openURL(link);
  return canOpen;
}
