import { StyleSheet, type StyleProp, type ViewStyle, View, type ViewProps } from 'react-native';

import { parseInline, type InlineStyle, useSafeDimensions } from '@/core/theme';

import { PortalHost } from '../portal/Portal';

export interface ContainerLook {
  /** Doesn't add padding for the system's bars. */
  fill?: boolean;
  center?: boolean;
  /** Without a background, whatever the styles say. */
  transparent?: boolean;
  style?: StyleProp<ViewStyle>;
  inline?: InlineStyle;
}

const number = (value: unknown) => (typeof value === 'number' ? value : 0);

export function containerStyle(
  { fill, center, transparent, style, inline }: ContainerLook,
  safe: { top: number; bottom: number },
): ViewStyle {
  const own = StyleSheet.flatten(style) ?? {};
  const centred = center && ({ justifyContent: 'center', alignItems: 'center' } as const);
  const look: ViewStyle = { flex: 1, ...own, ...centred, ...parseInline(inline) };
  if (transparent) delete look.backgroundColor;
  if (fill || (!safe.top && !safe.bottom)) return look;
  return {
    ...look,
    paddingTop: number(own.paddingTop) + safe.top,
    paddingBottom: number(own.paddingBottom) + safe.bottom,
  };
}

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
