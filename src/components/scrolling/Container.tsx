import { View } from 'react-native';
import type { ViewProps } from 'react-native';

import { useSafeDimensions } from '@/core/theme';

import { PortalHost } from '../portal/PortalHost';
import { containerStyle } from './containerStyle';
import type { ContainerLook } from './containerStyle';

export interface ContainerProps extends ContainerLook, Omit<ViewProps, 'style'> {
  /** Sheets and modals opened inside stay inside. */
  modal?: boolean;
}

export function Container({
  modal,
  fill,
  center,
  transparent,
  style,
  inline,
  children,
  ...rest
}: ContainerProps) {
  const safe = useSafeDimensions();
  return (
    <View {...rest} style={containerStyle({ fill, center, transparent, style, inline }, safe)}>
      {modal ? <PortalHost center={center}>{children}</PortalHost> : children}
    </View>
  );
}
