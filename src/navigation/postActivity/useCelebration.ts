import { useState } from 'react';
import { Platform } from 'react-native';

import { useBackButton } from '@/components/system/useBackButton';

/** The queue shows its next modal after this one has left the screen. */
const LEAVING_MS = 1000;

/** Browsers have a back button in sight, which does the same as the modal's own button. On phones it does nothing. */
const CLOSES_BY_BACK_BUTTON = Platform.OS === 'web';

/** For a modal that celebrates something: its state, and the function for its button. */
export function useCelebration(onDismiss: () => void) {
  const [visible, setVisible] = useState(true);
  const close = () => {
    if (!visible) return;
    setVisible(false);
    // The queue must continue, even if the screen was closed in the meantime.
    setTimeout(onDismiss, LEAVING_MS);
  };
  // A second press must not leave the screen before the next modal is there.
  useBackButton(CLOSES_BY_BACK_BUTTON, close);
  return {
    close,
    modal: { visible, onBackButtonPress: CLOSES_BY_BACK_BUTTON ? close : undefined },
  };
}
