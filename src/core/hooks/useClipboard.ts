import { getStringAsync, setStringAsync } from 'expo-clipboard';

import { logError } from '@/core/logging';

const clipboard = {
  getClipboard: (): Promise<string> => getStringAsync(),
  setClipboard(text: string): void {
    setStringAsync(text).catch(error => logError(error, 'Could not copy a text'));
  },
};

export const useClipboard = () => clipboard;
