import { useState } from 'react';

import { firstOfWindow } from './throttle';

/**
 * A double tap is one press. The window outlives a redraw with a new handler, which is what the
 * first press often brings about.
 */
export function useSinglePress(onPress: () => void) {
  const [isFirst] = useState(() => firstOfWindow(250));
  return () => {
    if (isFirst()) onPress();
  };
}
