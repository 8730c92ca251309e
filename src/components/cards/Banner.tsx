import { memo, type ReactElement } from 'react';

import type { TextKey, TextOptions } from '@/core/texts';
import { Colors, parseInline } from '@/core/theme';

import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { Column } from '../layout/boxes';
import { SvgBgHalf2, SvgBgHalf5 } from '../shapes';
import { Label } from '../text/Label';
import { type CardProps, Card } from './Card';

interface BannerProps extends Omit<CardProps, 'style'> {
  icon?: IconName;
  /** Size of the circle around the icon. */
  iconSize?: number;
  /** Shown instead of the icon. */
  top?: ReactElement;
  tr?: TextKey;
  trOptions?: TextOptions;
  /** Background. */
  bg?: string;
  margin?: number;
  marginVertical?: number;
  opacity?: number;
  /** Colour of the two shapes behind the text. */
  shapeColor?: string;
  shapeOpacity?: number;
  /** Padding of the text. */
  paddingHorizontal?: number;
}

export const Banner = memo(function Banner({
  icon,
  iconSize = 50,
  top,
  tr,
  trOptions,
  children,
  bg = Colors.primaryColorLight,
  margin = 20,
  marginVertical = 0,
  opacity = 1,
  shapeColor = Colors.light,
  shapeOpacity = 0.6,
  paddingHorizontal = 18,
  inline,
  ...rest
}: BannerProps) {
  const own = `bg:${bg} ov:hidden pv:20 ph:16 mh:${margin} mv:${marginVertical} br:4 o:${opacity}`;
  const circle = { width: iconSize, height: iconSize, borderRadius: iconSize / 2 };
  const behind = { position: 'absolute', opacity: shapeOpacity } as const;

  return (
    // The banner's own style wins over the caller's.
    <Card {...rest} style={parseInline(inline)} inline={own}>
      <Column style={[behind, { top: -30, right: 80 }]}>
        <SvgBgHalf2 fill={shapeColor} />
      </Column>
      <Column style={[behind, { left: -40, bottom: -80 }]}>
        <SvgBgHalf5 fill={shapeColor} />
      </Column>
      <Column inline="@center">
        {icon ? (
          <Column inline="bg:@light @center @lowShadow" style={circle}>
            <ImageIcon icon={icon} size={iconSize * 0.64} />
          </Column>
        ) : (
          top
        )}
        {tr ? (
          <Label
            callout
            dark
            center
            tr={tr}
            trOptions={trOptions}
            inline={`mt:16 mh:${paddingHorizontal} fs:0`}
          />
        ) : null}
        {children}
      </Column>
    </Card>
  );
});
