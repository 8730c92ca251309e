import { memo } from 'react';

import { Colors, parseInline, type InlineStyle } from '@/core/theme';

import { Row } from '../layout/boxes';
import { LeftShape } from '../logos';
import { Label, type LabelProps } from './Label';

interface BulletProps extends Pick<LabelProps, 'tr' | 'children'> {
  color?: string;
  /** Body text instead of a title. */
  medium?: boolean;
  bulletHeight?: number;
  containerInline?: InlineStyle;
}

export const Bullet = memo(function Bullet({
  color = Colors.secondaryColor,
  medium = false,
  bulletHeight = 31,
  containerInline,
  ...text
}: BulletProps) {
  return (
    <Row top inline="mb:30 pr:20" style={parseInline(containerInline)}>
      <LeftShape color={color} height={bulletHeight} width={bulletHeight * 0.645} />
      <Label title2={!medium} body={medium} inline="ml:30" {...text} />
    </Row>
  );
});
