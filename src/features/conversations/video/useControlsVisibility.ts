import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

const VISIBLE_MS = 3000;

/** Hides the controls a moment after their last use, but not while `isHeld` or if a screen reader is on. */
export function useControlsVisibility(isHeld: boolean) {
  const [isVisible, setVisible] = useState(true);
  const [uses, setUses] = useState(0);
  const [isRead, setRead] = useState(false);
  useEffect(() => {
    // Browsers don't report screen readers, but there the controls can be reached while hidden.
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
    /** Shows the controls and restarts the timer that hides them. */
    use() {
      setVisible(true);
      setUses(count => count + 1);
    },
  };
}
