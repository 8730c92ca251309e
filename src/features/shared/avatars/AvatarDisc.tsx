import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { Column } from '@/components';

interface Props {
  /** Diameter of the avatar on it. */
  size: number;
  level: number;
  style?: ViewStyle;
  children: ReactNode;
}

/** Keeps an avatar apart from the one that it overlaps. */
export const AvatarDisc = ({ size, level, style, children }: Props) => (
  <Column
    inline="@center bg:@backgroundColor"
    style={[
      { width: size + 4, height: size + 4, borderRadius: size / 2 + 2, zIndex: level },
      style,
    ]}
  >
    {children}
  </Column>
);
