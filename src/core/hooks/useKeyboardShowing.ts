import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Stays false where the platform doesn't announce its keyboard. */
export const useKeyboardShowing = (): boolean => {
  const [isShowing, setIsShowing] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', () => setIsShowing(true)),
      Keyboard.addListener('keyboardWillHide', () => setIsShowing(false)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);
  return isShowing;
};
