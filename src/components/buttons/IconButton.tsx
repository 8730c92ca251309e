import { memo } from 'react';
import type { ReactElement, ReactNode } from 'react';
import { type GestureResponderEvent, Platform, StyleSheet, type TextStyle } from 'react-native';

import { useTranslation } from '@/core/texts';
import type { TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { android } from '@/lib/config';

import { Switch } from '../choices/Switch';
import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { Filler } from '../layout/spacing';
import { Pressable } from '../pressing/Pressable';
import type { PressableProps } from '../pressing/Pressable';
import { useSinglePress } from '../pressing/throttle';
import { FittedLabel } from '../text/FittedLabel';
import { Label } from '../text/Label';

interface IconButtonProps extends PressableProps {
  icon?: IconName;
  iconColor?: string;
  tr?: TextKey;
  /** The label, when `tr` is not given. */
  children?: ReactNode;
  dark?: boolean;
  textColor?: string;
  secondaryText?: string;
  /** Shown instead of the secondary text. */
  secondary?: ReactElement;
  toggle?: { toggled: boolean; onToggle: (toggled: boolean) => void; color?: string };
  /** Shows the arrow although the press is handled around the row. */
  pressable?: boolean;
  /** Lines above and below, or below only. */
  atBottom?: boolean;
  onlyBottom?: boolean;
}

/** In browsers, a label is never narrower than its longest word, so that no word is broken. */
const wholeWords =
  Platform.OS === 'web'
    ? ({ minWidth: 'min-content', overflowWrap: 'normal' } as unknown as TextStyle)
    : undefined;

export const IconButton = memo(function IconButton({
  icon,
  iconColor = Colors.dark,
  tr,
  children,
  dark = true,
  textColor,
  secondaryText,
  secondary,
  toggle,
  onPress,
  pressable,
  disabled,
  atBottom = true,
  onlyBottom = false,
  style,
  ...rest
}: IconButtonProps) {
  const t = useTranslation();
  const text = tr ? t(tr) : children;
  const press = useSinglePress((event: GestureResponderEvent) => onPress?.(event));
  // With a switch or without an action, the row itself can't be pressed.
  const isFrame = Boolean(toggle) || !(onPress ?? rest.onLongPress);
  const lines = {
    borderTopWidth: onlyBottom ? 0 : 1,
    borderBottomWidth: atBottom || onlyBottom ? 1 : 0,
  };
  return (
    <Pressable
      {...(isFrame
        ? { accessible: false, tabIndex: -1, accessibilityRole: 'none', noFeedback: true }
        : { accessibilityRole: 'imagebutton' })}
      {...rest}
      testID={`icon_cta_${icon ?? ''}`}
      onPress={onPress && press}
      disabled={disabled}
      style={[styles.row, lines, style]}
    >
      {icon ? <ImageIcon icon={icon} color={iconColor} /> : null}
      <Label
        callout
        dark={dark}
        color={textColor}
        inline={icon ? 'mh:14' : 'f:1 pr:16'}
        style={wholeWords}
      >
        {text}
      </Label>
      {secondaryText ? (
        <FittedLabel callout lightest inline="f:1.3">
          {secondaryText}
        </FittedLabel>
      ) : (
        (secondary ?? (icon && <Filler />))
      )}
      {toggle ? (
        <Switch
          isChecked={toggle.toggled}
          onChange={toggle.onToggle}
          color={toggle.color}
          disabled={Boolean(disabled)}
          accessibilityLabel={typeof text === 'string' ? text : undefined}
        />
      ) : (
        !android() && <ImageIcon icon="arrowIconSmall" hidden={!onPress && !pressable} />
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.backgroundColor,
    borderColor: Colors.line,
    paddingHorizontal: 20,
    paddingTop: 10,
    paddingBottom: 12,
  },
});
