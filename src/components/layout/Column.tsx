import { memo } from 'react';
import type { Ref } from 'react';
import { View } from 'react-native';
import type { ViewProps } from 'react-native';

import { Styles, parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';
import { disablePointerEvents } from '@/lib/utils';

import { touches } from './touches';

export interface ColumnProps extends ViewProps {
  inline?: InlineStyle;
  ref?: Ref<View>;
}

export const Column = memo(function Column({
  inline,
  style,
  pointerEvents = disablePointerEvents,
  ...rest
}: ColumnProps) {
  return (
    <View
      {...rest}
      style={[pointerEvents && touches[pointerEvents], Styles.column, parseInline(inline), style]}
    />
  );
});
