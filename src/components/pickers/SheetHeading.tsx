import type { InlineStyle } from '@/core/theme';

import { Column } from '../layout/Column';
import { Label } from '../text/Label';

interface Props {
  inline?: InlineStyle;
  children: string;
}

export const SheetHeading = ({ inline, children }: Props) => (
  <Column inline={['p:20 pt:30', inline]}>
    <Label callout lightest accessibilityRole={children ? 'header' : undefined}>
      {children}
    </Label>
  </Column>
);
