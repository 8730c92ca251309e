import { Linking } from 'react-native';

import { logError } from '@/core/logging';

const toAddress = (text: string) => (text.startsWith('www') ? `https://${text}` : text);

/** Never fails: a link that doesn't open is logged. */
export async function openLink(text: string) {
  try {
    await Linking.openURL(toAddress(text));
  } catch (error) {
    logError(error, `Could not open ${text}`);
  }
}
