import { memo } from 'react';

import { Column, ImageIcon, Label, Row } from '@/components';
import { CompletedIcon } from '@/features/shared';

interface Props {
  answeredQuestions: number;
  totalQuestions: number;
  isGuidedPack: boolean;
}

/** How many questions a pack has, or how many of them the user has answered. */
export const PackProgressRow = memo(function PackProgressRow({
  answeredQuestions,
  totalQuestions,
  isGuidedPack,
}: Props) {
  const isNew = answeredQuestions === 0;
  const icon = isNew ? (
    <ImageIcon light icon={isGuidedPack ? 'videoIcon' : 'packIcon'} size={isGuidedPack ? 20 : 24} />
  ) : answeredQuestions === totalQuestions ? (
    <CompletedIcon hideText />
  ) : (
    <Column inline="w:20 h:20 br:10 bg:@light">
      <ImageIcon icon="watchIcon" size={20} color="passion3" />
    </Column>
  );
  return (
    <Row>
      {icon}
      {isNew ? (
        <Label
          white
          caption2Semibold
          tr={isGuidedPack ? 'packs.guided_question_count' : 'packs.question_count'}
          trOptions={{ number: totalQuestions }}
          inline="ml:6"
        />
      ) : (
        <Label
          white
          caption2Semibold
          tr="packs.total_count"
          trOptions={{ completed: answeredQuestions, total: totalQuestions }}
          inline="ml:6"
        />
      )}
    </Row>
  );
});
