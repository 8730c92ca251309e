import { memo } from 'react';

import { Styles, parseInline } from '@/core/theme';

import { Column } from '../layout/boxes';
import { Pressable } from '../pressing/Pressable';
import type { PressableProps } from '../pressing/Pressable';

export interface CardProps extends Omit<PressableProps, 'vibrate'> {
  vibrate?: boolean;
  shadow?: boolean;
}

export const Card = memo(function Card({
  onPress,
  disabled,
  vibrate,
  testID,
  accessibilityLabel,
  shadow = true,
  style,
  inline,
  children,
  ...rest
}: CardProps) {
  const look = [
    shadow && Styles.cardShadow,
    parseInline('br:4 bg:@backgroundColor'),
    style,
    parseInline(inline),
  ];
  if (disabled || !onPress) {
    // Without "auto", a press between the texts of a dialog would go through to its backdrop, which closes the dialog.
    return (
      <Column pointerEvents="auto" {...rest} testID={testID} style={look}>
        {children}
      </Column>
    );
  }
  return (
    <Pressable
      {...rest}
      resize
      onPress={onPress}
      vibrate={vibrate ? 'medium' : 'none'}
      testID={testID ?? 'card'}
      accessibilityLabel={accessibilityLabel}
      style={look}
    >
      {children}
    </Pressable>
  );
});
