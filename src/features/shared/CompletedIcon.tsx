import { memo } from 'react';

import { Column, ImageIcon, Label, Row } from '@/components';
import type { TextKey } from '@/core/texts';
import type { InlineStyle } from '@/core/theme';

interface CompletedIconProps {
  white?: boolean;
  inline?: InlineStyle;
  tr?: TextKey;
  hideText?: boolean;
}

export const CompletedIcon = memo(function CompletedIcon({
  white,
  inline,
  tr = 'daily-question.question_complete',
  hideText,
}: CompletedIconProps) {
  return (
    <Row inline={inline}>
      <Column inline="@center w:20 h:20 br:10 bg:@tertiaryColor">
        <ImageIcon icon="doneIcon" size={12} light />
      </Column>
      {hideText ? null : <Label caption1Bold white={white} tr={tr} inline="ml:6" />}
    </Row>
  );
});
