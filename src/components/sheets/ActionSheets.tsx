import { ActionSheetProvider, useActionSheet } from '@expo/react-native-action-sheet';
import type { ReactNode } from 'react';

import { ActionSheetContext } from '@/core/hooks';

interface Props {
  children: ReactNode;
}

const Context = ({ children }: Props) => (
  <ActionSheetContext value={useActionSheet().showActionSheetWithOptions}>
    {children}
  </ActionSheetContext>
);

/** Draws the sheets that components inside open with `useShowActionSheet`. */
export const ActionSheets = ({ children }: Props) => (
  // The system's own sheet would cover the screen lock.
  <ActionSheetProvider useCustomActionSheet>
    <Context>{children}</Context>
  </ActionSheetProvider>
);
