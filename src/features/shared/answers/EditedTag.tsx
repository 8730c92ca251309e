import { memo } from 'react';

import { Column, Label } from '@/components';

/** Overlaps the lower edge of its parent. */
export const EditedTag = memo(function EditedTag({ visible }: { visible?: boolean }) {
  if (!visible) return null;
  return (
    <Column inline="pos:absolute b:-12 r:8 z:1 bg:@primaryColorLighter bw:2 bc:@light br:4 ph:4">
      <Label caption2Italic colorLight numberOfLines={1} tr="daily-question.edited_tag" />
    </Column>
  );
});
