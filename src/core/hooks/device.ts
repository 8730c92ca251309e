import { getStringAsync, setStringAsync } from 'expo-clipboard';
import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

import { logError } from '@/core/logging';

const clipboard = {
  getClipboard: (): Promise<string> => getStringAsync(),
  /** Resolves to whether the text was copied, which a browser may refuse. */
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

// Android reports its keyboard only after it has moved.
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Stays false in browsers, which don't announce the keyboard. */
export const useKeyboardShowing = (): boolean => {
  const [isShowing, setIsShowing] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(SHOW, () => setIsShowing(true)),
      Keyboard.addListener(HIDE, () => setIsShowing(false)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);
  return isShowing;
};
