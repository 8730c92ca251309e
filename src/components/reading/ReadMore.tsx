import { memo, useState } from 'react';
import type { ReactNode } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

import { Colors, parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';
import { extractContainerStyle } from '@/lib/utils';

import { Column } from '../layout/boxes';
import { Pressable } from '../pressing/Pressable';
import { Label } from '../text/Label';

interface ReadMoreProps {
  /** Number of lines before the text is expanded; 0 shows all of them. */
  numberOfLines?: number;
  /** The text. */
  children?: ReactNode;
  inline?: InlineStyle;
  style?: StyleProp<ViewStyle>;
}

const heightOf = (event: LayoutChangeEvent) => event.nativeEvent.layout.height;

export const ReadMore = memo(function ReadMore({
  numberOfLines = 0,
  children,
  inline,
  style,
}: ReadMoreProps) {
  const [isOpen, setOpen] = useState(false);
  const [fullHeight, setFullHeight] = useState(0);
  const [shortHeight, setShortHeight] = useState(0);
  const isCut = numberOfLines > 0 && fullHeight > shortHeight + 1;
  const [box] = extractContainerStyle(parseInline(inline, style));

  return (
    <Column style={[{ minHeight: numberOfLines * 22 }, box]}>
      <Column>
        <Label
          body
          numberOfLines={isOpen ? 0 : numberOfLines}
          onLayout={event => !isOpen && setShortHeight(heightOf(event))}
        >
          {children}
        </Label>
        {/* An invisible copy of the whole text, to measure its height. */}
        <Column aria-hidden inline="pos:absolute t:0 l:0 r:0 o:0" pointerEvents="none">
          <Label body onLayout={event => setFullHeight(heightOf(event))}>
            {children}
          </Label>
        </Column>
      </Column>
      {isCut ? (
        <Pressable onPress={() => setOpen(!isOpen)} aria-expanded={isOpen} inline="as:flex-start">
          <Label
            body
            semibold
            color={Colors.primaryColor}
            tr={isOpen ? 'misc.read_less' : 'misc.read_more'}
          />
        </Pressable>
      ) : null}
    </Column>
  );
});
