import { Share } from 'react-native';

import type { SharedText, ShareOutcome } from './shareText';

/** Shares a text with another app. It isn't an error if the user cancels. */
export async function shareText(text: SharedText): Promise<ShareOutcome> {
  await Share.share(text);
  return 'shown';
}
