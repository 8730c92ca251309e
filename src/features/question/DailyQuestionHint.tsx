import { memo } from 'react';

import { FadeIn, ImageIcon, Label } from '@/components';

/** Helps to begin an answer. */
export const DailyQuestionHint = memo(function DailyQuestionHint({ hint }: { hint: string }) {
  return (
    <FadeIn visible duration={500} inline="f:1 ai:center p:40 mt:40">
      <ImageIcon icon="pencilIcon" size={45} color="lightGrey" />
      <Label title2 center lightest inline="mt:12">
        {hint}
      </Label>
    </FadeIn>
  );
});
