import { useEffect, useState } from 'react';

import { Column } from '@/components';

/** The screen has slid in by then, and the second tap of a double tap has passed. */
const OPENING_MS = 450;

/**
 * Ignores presses while a screen opens. Use it where the screen has a button at the same position as the one
 * that opened it. A double tap would press both.
 */
export function OpeningShield() {
  const [isOpening, setOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setOpening(false), OPENING_MS);
    return () => clearTimeout(timer);
  }, []);
  // In browsers "auto" is needed, as it would otherwise let presses through like its parents.
  return isOpening ? <Column aria-hidden pointerEvents="auto" inline="@fill z:10" /> : null;
}
