import { useActionSheet } from '@expo/react-native-action-sheet';
import { useCallback } from 'react';

import { useTranslation } from '@/core/texts';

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
  const { showActionSheetWithOptions } = useActionSheet();
  const t = useTranslation();
  return useCallback(
    ({ title, options }: ActionSheet): void => {
      const shown = options.filter(({ show }) => show !== false);
      const destructive = shown.findIndex(option => option.destructive);
      showActionSheetWithOptions(
        {
          title,
          options: [...shown.map(option => option.title), t('us.photo_cancel')],
          cancelButtonIndex: shown.length,
          destructiveButtonIndex: destructive === -1 ? undefined : destructive,
        },
        position => {
          if (position !== undefined) shown[position]?.onPress();
        },
      );
    },
    [showActionSheetWithOptions, t],
  );
};
