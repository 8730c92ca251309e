import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

const VISIBLE_MS = 3000;

/** The controls go a moment after their last use, but never while `isHeld`, or from under a screen reader. */
export function useControlsVisibility(isHeld: boolean) {
  const [isVisible, setVisible] = useState(true);
  const [uses, setUses] = useState(0);
  const [isRead, setRead] = useState(false);
  useEffect(() => {
    // Browsers don't tell; there, the controls can be reached while they are hidden.
    if (Platform.OS === 'web') return;
    void AccessibilityInfo.isScreenReaderEnabled().then(setRead);
  }, []);

  useEffect(() => {
    if (!isVisible || isHeld || isRead) return;
    const timer = setTimeout(() => setVisible(false), VISIBLE_MS);
    return () => clearTimeout(timer);
  }, [isVisible, isHeld, isRead, uses]);

  return {
    isVisible,
    toggle: () => setVisible(shown => !shown),
    /** Shows them, and lets their time begin anew. */
    use() {
      setVisible(true);
      setUses(count => count + 1);
    },
  };
}
