import { useEffect, useState } from 'react';

import { Column } from '@/components';

/** The screen has slid in by then, and the second tap of a double tap has passed. */
const OPENING_MS = 450;

/**
 * Covers a screen while it opens. Place it where the screen has a button at the same spot as the one
 * that opened it, which a double tap would press too.
 */
export function OpeningShield() {
  const [isOpening, setOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setOpening(false), OPENING_MS);
    return () => clearTimeout(timer);
  }, []);
  // In browsers it would let presses through as its parents do.
  return isOpening ? <Column aria-hidden pointerEvents="auto" inline="@fill z:10" /> : null;
}
