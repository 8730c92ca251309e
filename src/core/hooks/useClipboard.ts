import { getStringAsync, setStringAsync } from 'expo-clipboard';

import { logError } from '@/core/logging';

const clipboard = {
  getClipboard: (): Promise<string> => getStringAsync(),
  /** Answers whether the text is there: a browser may refuse it. */
  async setClipboard(text: string): Promise<boolean> {
    try {
      return await setStringAsync(text);
    } catch (error) {
      logError(error, 'Could not copy a text');
      return false;
    }
  },
};

export const useClipboard = () => clipboard;
