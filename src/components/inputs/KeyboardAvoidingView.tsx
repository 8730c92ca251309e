import { memo } from 'react';
import { KeyboardAvoidingView as PlatformView } from 'react-native';
import type { KeyboardAvoidingViewProps as PlatformProps } from 'react-native';

import { parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

interface KeyboardAvoidingViewProps extends PlatformProps {
  inline?: InlineStyle;
}

export const KeyboardAvoidingView = memo(function KeyboardAvoidingView({
  inline,
  style,
  ...view
}: KeyboardAvoidingViewProps) {
  return <PlatformView behavior="position" {...view} style={parseInline(inline, style)} />;
});
