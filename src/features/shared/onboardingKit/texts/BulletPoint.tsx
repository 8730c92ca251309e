import { Label, LeftShape, Row } from '@/components';
import type { TextKey, TextOptions } from '@/core/texts';
import { Colors } from '@/core/theme';

export const BulletPoint = ({ tr, trOptions }: { tr: TextKey; trOptions?: TextOptions }) => (
  <Row>
    <LeftShape color={Colors.primaryColor} height={20} />
    <Label body tr={tr} trOptions={trOptions} inline="ml:12" />
  </Row>
);
