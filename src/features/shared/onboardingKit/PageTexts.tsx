import { memo } from 'react';

import { Filler, Label, LeftShape, Row } from '@/components';
import type { TextKey, TextOptions } from '@/core/texts';
import { Colors } from '@/core/theme';

export const Title = ({ tr, white }: { tr: TextKey; white?: boolean }) => (
  <Label title1Bold dark={!white} white={white} tr={tr} accessibilityRole="header" />
);

export const Subtitle = ({ tr, white }: { tr: TextKey; white?: boolean }) => (
  <Label title2 dark={!white} white={white} tr={tr} />
);

export const BulletPoint = ({ tr, trOptions }: { tr: TextKey; trOptions?: TextOptions }) => (
  <Row>
    <LeftShape color={Colors.primaryColor} height={20} />
    <Label body tr={tr} trOptions={trOptions} inline="ml:12" />
  </Row>
);

export const TopGap = memo(function TopGap() {
  return <Filler above height={50} />;
});
