import { memo } from 'react';

import { Card, Column, ImageIcon, Label, Row } from '@/components';
import { UserBubbleTip } from '@/features/shared';

interface Props {
  /** The user's answer. */
  message: string;
  onEdit: () => void;
}

/** The user's answer on its own, with the offer to edit it. */
export const EditAnswerOverlay = memo(function EditAnswerOverlay({ message, onEdit }: Props) {
  return (
    <Column pointerEvents="box-none" inline="ai:flex-end">
      <Row top pointerEvents="none" inline="pl:60 pr:8">
        <Column inline="fs:1 bg:@primaryColorLight br:16 btrr:0">
          <Label body inline="mv:4 mh:10">
            {message}
          </Label>
        </Column>
        <UserBubbleTip />
      </Row>
      <Card onPress={onEdit} inline="w:60% mt:10 mr:8 br:16 pv:14 ph:20 fd:row ai:center">
        <ImageIcon icon="pencilIcon" size={16} />
        <Label caption1 tr="daily-question.edit_answer_popout" inline="ml:20" />
      </Card>
    </Column>
  );
});
