import { memo, type ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';

import { type TextKey, type TextOptions, useTranslation } from '@/core/texts';

import { type LabelLook, labelStyle } from './labelStyle';
import { usePseudolocalisation } from './usePseudolocalisation';

export interface LabelProps extends Omit<TextProps, 'style' | 'children'>, LabelLook {
  /** Key of the text to show, with the values to fill in; `children` are shown without it. */
  tr?: TextKey;
  trOptions?: TextOptions;
  children?: ReactNode;
}

export const Label = memo(function Label(props: LabelProps) {
  const { tr, trOptions, children, inline: _inline, style: _style, ...rest } = props;
  const t = useTranslation();
  const pseudolocalise = usePseudolocalisation();

  const content = tr ? t(tr, trOptions) : children;
  const isText = typeof content === 'string';
  if (!isText && typeof content !== 'number' && !Array.isArray(content)) return null;

  return (
    <Text
      maxFontSizeMultiplier={1.3}
      allowFontScaling={!props.largeTitle}
      {...rest}
      style={labelStyle(props)}
    >
      {isText ? pseudolocalise(content) : content}
    </Text>
  );
});
