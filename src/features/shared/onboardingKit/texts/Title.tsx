import { Label } from '@/components';
import type { TextKey } from '@/core/texts';

export const Title = ({ tr, white }: { tr: TextKey; white?: boolean }) => (
  <Label title1Bold dark={!white} white={white} tr={tr} accessibilityRole="header" />
);
