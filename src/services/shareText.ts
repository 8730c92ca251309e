import { setStringAsync } from 'expo-clipboard';

import { recording } from './recording';

export interface SharedText {
  message: string;
  title: string;
}

/** `copied` where there is no sheet and the text went to the clipboard instead. */
export type ShareOutcome = 'shown' | 'copied';

const isCancelled = (failure: unknown) =>
  failure instanceof DOMException && failure.name === 'AbortError';

/** Few browsers on a desk have a sheet. */
export const { shareText } = recording('shareSheet', {
  async shareText({ message, title }: SharedText): Promise<ShareOutcome> {
    if (!navigator.share) {
      await setStringAsync(message);
      return 'copied';
    }
    try {
      await navigator.share({ text: message, title });
    } catch (failure) {
      if (!isCancelled(failure)) throw failure;
    }
    return 'shown';
  },
});
