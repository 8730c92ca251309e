import { memo, useMemo } from 'react';
import type { ReactNode } from 'react';

import type { TextKey } from '@/core/texts';
import { Colors, parseInline } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';
import { Row } from '../layout/boxes';
import { Pressable } from '../pressing/Pressable';
import type { PressableProps } from '../pressing/Pressable';
import { Label } from '../text/Label';

interface PillProps extends Omit<PressableProps, 'children'> {
  tr?: TextKey;
  /** The text, when `tr` is not given. */
  children?: ReactNode;
  selected?: boolean;
  white?: boolean;
  /** Shows a caret that points down. */
  icon?: boolean;
  /** Keeps a distance to the pills that follow beside it and below. */
  autoMargin?: boolean;
}

export const Pill = memo(function Pill({
  tr,
  children,
  selected,
  white,
  icon,
  autoMargin = true,
  inline,
  ...rest
}: PillProps) {
  const chip = useMemo(() => {
    const background = selected ? 'primaryColor' : white ? 'light' : 'primaryColorLight';
    const margin = autoMargin ? 'mr:10 mb:10' : '';
    return parseInline(
      [`fs:1 br:15 pv:5 ph:16 @center bg:@${background}`, margin],
      parseInline(inline),
    );
  }, [selected, white, autoMargin, inline]);
  const color = selected ? Colors.light : Colors.dark;

  return (
    <Pressable
      accessibilityRole={selected === undefined ? 'button' : 'checkbox'}
      aria-checked={selected}
      {...rest}
      button
      style={[chip, rest.style]}
    >
      <Row>
        <Label callout center color={color} tr={tr}>
          {children}
        </Label>
        {icon ? (
          <ImageIcon icon="caretIcon" size={16} rotate={270} color={color} inline="ml:4" />
        ) : null}
      </Row>
    </Pressable>
  );
});
