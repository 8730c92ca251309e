import type { useActionSheet } from '@expo/react-native-action-sheet';
import { createContext, useCallback, useContext } from 'react';
import { Platform } from 'react-native';

import { useTranslation } from '@/core/texts';
import { useSafeDimensions } from '@/core/theme';

export type OpenSheet = ReturnType<typeof useActionSheet>['showActionSheetWithOptions'];

/** Provided by `ActionSheets`. */
export const ActionSheetContext = createContext<OpenSheet>(() => undefined);

interface ActionSheetOption {
  title: string;
  onPress: () => void;
  destructive?: boolean;
  /** Left out when false. */
  show?: boolean;
}

interface ActionSheet {
  title?: string;
  options: ActionSheetOption[];
}

export const useShowActionSheet = () => {
  const openSheet = useContext(ActionSheetContext);
  const t = useTranslation();
  const { bottom } = useSafeDimensions(0);
  return useCallback(
    ({ title, options }: ActionSheet): void => {
      const shown = options.filter(({ show }) => show !== false);
      const destructive = shown.findIndex(option => option.destructive);
      openSheet(
        {
          title,
          options: [...shown.map(option => option.title), t('us.photo_cancel')],
          cancelButtonIndex: shown.length,
          destructiveButtonIndex: destructive === -1 ? undefined : destructive,
          // Otherwise the system's bar would cover the last option.
          containerStyle: { paddingBottom: bottom },
          // Browsers keep the focus inside a modal.
          ...(Platform.OS === 'web' && { useModal: true }),
        },
        position => {
          if (position !== undefined) shown[position]?.onPress();
        },
      );
    },
    [openSheet, t, bottom],
  );
};
