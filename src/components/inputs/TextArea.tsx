import { memo, useImperativeHandle, useRef } from 'react';
import type { Ref } from 'react';
import { Platform, TextInput } from 'react-native';
import type { TextInputProps, TextStyle } from 'react-native';

import { Colors, Typography, parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { useTextHeight } from './useTextHeight';

const { callout } = Typography(Colors);

/** On phones a field grows with its text. Browsers need this style for it. */
const growing = { fieldSizing: 'content' } as TextStyle;

interface TextAreaProps extends TextInputProps {
  /** Starts with one line and grows with the text. */
  grows?: boolean;
  inline?: InlineStyle;
  ref?: Ref<TextInput>;
}

export const TextArea = memo(function TextArea({
  grows,
  inline,
  style,
  ref,
  ...input
}: TextAreaProps) {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current!, []);
  useTextHeight(field, grows ? input.value : undefined);
  return (
    <TextInput
      ref={field}
      accessibilityLabel={input.placeholder}
      placeholderTextColor={Colors.textColorLightest}
      // Phones would take it as the maximum.
      numberOfLines={grows && Platform.OS === 'web' ? 1 : undefined}
      {...input}
      multiline
      scrollEnabled
      style={[
        callout,
        { outlineStyle: 'solid', outlineWidth: 0 },
        grows && growing,
        parseInline(inline, style),
      ]}
    />
  );
});
