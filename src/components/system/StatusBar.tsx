import { useCallback, useContext, memo } from 'react';
import { StatusBar as PlatformStatusBar, type StatusBarProps as PlatformProps } from 'react-native';

import { useAppTheme } from '@/core/theme';
import { android } from '@/lib/config';

import { IsVisible } from './IsVisible';
import { useScreenFocused } from './useScreenFocused';

/** The status bar's look: light content for dark screens, dark content for light ones. */
export function useBaseProps() {
  const { colors } = useAppTheme();
  return useCallback(
    (light?: boolean): PlatformProps => {
      const barStyle = light ? 'light-content' : 'dark-content';
      if (!android()) return { barStyle };
      const backgroundColor = light ? colors.dark : colors.lightGrey;
      return { backgroundColor, translucent: false, barStyle };
    },
    [colors],
  );
}

/** The status bar of screens that don't set their own. */
export const DefaultStatusBar = () => <PlatformStatusBar animated {...useBaseProps()()} />;

interface StatusBarProps extends PlatformProps {
  light?: boolean;
  /** The default. */
  dark?: boolean;
  /** Also while another screen is in front. */
  permanent?: boolean;
}

/** The look of the status bar while the screen, page or header around it is visible. The one mounted last wins. */
export const StatusBar = memo(function StatusBar({ light, permanent, ...rest }: StatusBarProps) {
  const baseProps = useBaseProps();
  const isFocused = useScreenFocused();
  const isVisible = useContext(IsVisible);
  if (!(isFocused && isVisible) && !permanent) return null;
  return <PlatformStatusBar animated {...baseProps(light)} {...rest} />;
});
