import { memo } from 'react';

import { Colors } from '@/core/theme';

import { Label } from '../text/Label';
import type { LabelProps } from '../text/Label';

export const LinkLabel = memo(function LinkLabel(props: LabelProps) {
  return <Label body underline color={Colors.primaryColor} accessibilityRole="link" {...props} />;
});
