import type { ReactNode } from 'react';

import { Column, Label } from '@/components';
import type { TextKey } from '@/core/texts';

export const Question = ({ tr, children }: { tr: TextKey; children: ReactNode }) => (
  <Column inline="mb:30">
    <Label bodyBold tr={tr} inline="mb:10" />
    {children}
  </Column>
);
