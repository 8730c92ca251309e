import { memo } from 'react';
import type { Ref } from 'react';
import { TextInput } from 'react-native';
import type { TextInputProps } from 'react-native';

import { Colors, Typography, parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

const { callout } = Typography(Colors);

interface TextAreaProps extends TextInputProps {
  inline?: InlineStyle;
  ref?: Ref<TextInput>;
}

export const TextArea = memo(function TextArea({ inline, style, ...input }: TextAreaProps) {
  return (
    <TextInput
      accessibilityLabel={input.placeholder}
      placeholderTextColor={Colors.textColorLightest}
      {...input}
      multiline
      scrollEnabled
      style={[{ outlineStyle: 'solid', outlineWidth: 0 }, parseInline(inline, style ?? callout)]}
    />
  );
});
