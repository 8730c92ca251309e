import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import type { ReactNode } from 'react';

/** Draws the sheets that components inside open with `useShowActionSheet`. */
export const ActionSheets = ({ children }: { children: ReactNode }) => (
  // The system's own sheet would cover the screen lock.
  <ActionSheetProvider useCustomActionSheet>
    <>{children}</>
  </ActionSheetProvider>
);
