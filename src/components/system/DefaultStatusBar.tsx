import { useCallback } from 'react';
import { StatusBar, type StatusBarProps } from 'react-native';

import { useAppTheme } from '@/core/theme';
import { android } from '@/lib/config';

/** The status bar's look: light content for dark screens, dark content for light ones. */
export function useBaseProps() {
  const { colors } = useAppTheme();
  return useCallback(
    (light?: boolean, dark?: boolean): StatusBarProps => {
      if (!android()) return { barStyle: light ? 'light-content' : 'dark-content' };
      return {
        backgroundColor: light ? colors.dark : colors.lightGrey,
        translucent: false,
        barStyle: light ? 'light-content' : dark ? 'dark-content' : 'default',
      };
    },
    [colors],
  );
}

/** The status bar of screens that don't set their own. */
export const DefaultStatusBar = () => <StatusBar animated {...useBaseProps()()} />;
