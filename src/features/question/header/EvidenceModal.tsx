import { memo } from 'react';

import { Button, Card, Label } from '@/components';
import { useTrackOpen } from '@/core/analytics';
import { useModalManager } from '@/navigation/modals';

/** The research behind a question. */
export const EvidenceModal = memo(function EvidenceModal({ evidence }: { evidence: string }) {
  const { hide } = useModalManager();
  useTrackOpen('research_viewed');
  return (
    <Card inline="p:20">
      <Label
        title2Bold
        center
        accessibilityRole="header"
        tr="daily-question.evidence_modal_title"
      />
      <Label body center inline="mv:20">
        {evidence}
      </Label>
      <Button dark tr="daily-question.evidence_modal_cta" onPress={hide} />
    </Card>
  );
});
