import { Label } from '@/components';
import type { TextKey } from '@/core/texts';

export const Subtitle = ({ tr, white }: { tr: TextKey; white?: boolean }) => (
  <Label title2 dark={!white} white={white} tr={tr} />
);
