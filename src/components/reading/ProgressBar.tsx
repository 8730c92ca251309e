import { memo } from 'react';
import { View } from 'react-native';
import type { ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTranslation } from '@/core/texts';
import { Colors, parseInline, withAlpha } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

interface ProgressBarProps extends ViewProps {
  /** From 0 to 1. */
  progress?: number;
  color?: string;
  unfilledColor?: string;
  /** For dark backgrounds. */
  light?: boolean;
  width?: number;
  height?: number;
  borderRadius?: number;
  borderWidth?: number;
  inline?: InlineStyle;
}

const paleGreen = withAlpha(Colors.tertiaryColor, 0.25);

export const ProgressBar = memo(function ProgressBar({
  progress = 0,
  light = false,
  color = light ? Colors.light : Colors.tertiaryColor,
  unfilledColor = light ? Colors.transparenterLight : paleGreen,
  width,
  height = 4,
  borderRadius = 0,
  borderWidth = 0,
  inline,
  style,
  ...rest
}: ProgressBarProps) {
  const t = useTranslation();
  const percent = Math.min(Math.max(progress, 0), 1) * 100;
  const track = { width, height, borderRadius, borderWidth, borderColor: color };
  return (
    <View
      accessible
      accessibilityLabel={t('accessibility.progress')}
      {...rest}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={[
        track,
        { backgroundColor: unfilledColor, overflow: 'hidden' },
        style,
        parseInline(inline),
      ]}
    >
      <Animated.View
        style={{
          height: '100%',
          width: `${percent}%`,
          backgroundColor: color,
          transitionProperty: 'width',
          transitionDuration: 300,
        }}
      />
    </View>
  );
});
