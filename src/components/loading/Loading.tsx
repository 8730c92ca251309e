import { memo } from 'react';
import { View } from 'react-native';
import type { ViewProps } from 'react-native';

import { useTranslation } from '@/core/texts';
import { Colors, parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { BackButton } from '../buttons/BackButton';
import { touches } from '../layout/boxes';
import { PulseIndicator } from './PulseIndicator';

interface LoadingProps extends ViewProps {
  color?: string;
  background?: string;
  /** Swaps the two colours. */
  reverted?: boolean;
  transparent?: boolean;
  /** Covers its parent. */
  fill?: boolean;
  /** Takes up the free space, but at least 200 points. */
  contain?: boolean;
  inline?: InlineStyle;
  goBack?: () => void;
}

export const Loading = memo(function Loading({
  color = Colors.dark,
  background,
  reverted,
  transparent,
  fill,
  contain,
  inline,
  goBack,
  style,
  ...view
}: LoadingProps) {
  const t = useTranslation();
  const backgroundColor = reverted
    ? color
    : transparent
      ? Colors.transparent
      : (background ?? Colors.backgroundColor);

  return (
    <View
      // The back button could not be reached inside an accessible element.
      accessible={!goBack}
      role="progressbar"
      accessibilityLabel={t('accessibility.loading')}
      {...view}
      style={[
        parseInline(['@center', fill && '@fill', contain && 'fg:1 mnh:200']),
        touches['box-none'],
        { backgroundColor },
        style,
        parseInline(inline),
      ]}
    >
      <PulseIndicator color={reverted ? (background ?? Colors.dark) : color} />
      {goBack ? <BackButton onPress={goBack} /> : null}
    </View>
  );
});
