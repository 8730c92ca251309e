import { memo } from 'react';
import { StatusBar as PlatformStatusBar, type StatusBarProps as PlatformProps } from 'react-native';

import { useBaseProps } from './DefaultStatusBar';
import { useScreenFocused } from './useScreenFocused';

export interface StatusBarProps extends PlatformProps {
  light?: boolean;
  dark?: boolean;
  /** Also while another screen is in front. */
  permanent?: boolean;
}

/** The look of the status bar while its screen is in front. */
export const StatusBar = memo(function StatusBar({
  light,
  dark,
  permanent,
  ...rest
}: StatusBarProps) {
  const baseProps = useBaseProps();
  const isFocused = useScreenFocused();
  if (!isFocused && !permanent) return null;
  return <PlatformStatusBar animated {...baseProps(light, dark)} {...rest} />;
});
