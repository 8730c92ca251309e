import { memo } from 'react';

import { Card, Column, FadeIn, ImageIcon, Label, Pressable, Row } from '@/components';
import { useTranslation } from '@/core/texts';
import { UserBubbleTip } from '@/features/shared';

interface Props {
  visible: boolean;
  /** The user's answer. */
  message: string;
  onEdit: () => void;
  onDismiss: () => void;
}

/** Dims the screen around the user's answer and offers to edit it. */
export const EditAnswerOverlay = memo(function EditAnswerOverlay(props: Props) {
  const { visible, message, onEdit, onDismiss } = props;
  const t = useTranslation();
  return (
    <FadeIn visible={visible} inline="@abs z:2">
      <Pressable
        noFeedback
        accessibilityLabel={t('accessibility.close')}
        onPress={onDismiss}
        inline="@abs bg:@black/60"
      />
      <Column pointerEvents="box-none" inline="f:1 ai:flex-end jc:center">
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
    </FadeIn>
  );
});
