import { setStringAsync } from 'expo-clipboard';

import { recording } from './recording';

export interface SharedText {
  message: string;
  title: string;
}

/** `copied` if there is no share sheet and the text was copied to the clipboard instead. */
export type ShareOutcome = 'shown' | 'copied';

const isCancelled = (failure: unknown) =>
  failure instanceof DOMException && failure.name === 'AbortError';

/** Most desktop browsers have no share sheet. */
export const { shareText } = recording('shareSheet', {
  async shareText({ message, title }: SharedText): Promise<ShareOutcome> {
    if (!navigator.share) {
      if (!(await setStringAsync(message))) throw new Error('The browser refuses to copy');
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
