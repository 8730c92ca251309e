import { Share } from 'react-native';

import type { SharedText, ShareOutcome } from './shareText';

/** Lets the user send a text with another app. To send nothing is no failure. */
export async function shareText(text: SharedText): Promise<ShareOutcome> {
  await Share.share(text);
  return 'shown';
}
