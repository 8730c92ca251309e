import { memo } from 'react';

import {
  Card,
  Column,
  ImageIcon,
  KeyboardAvoidingView,
  Label,
  Modal,
  Pressable,
  Row,
  ScrollView,
} from '@/components';
import { useDraft } from '@/content/questions';
import { useTranslation } from '@/core/texts';
import { useSafeDimensions } from '@/core/theme';
import { InputBox } from '@/features/conversations';
import { UserBubbleTip } from '@/features/shared';
import { useShowErrorAlert } from '@/navigation/alerts';
import type { PackQuestionRecord, QuestionRecord } from '@contract/content';

export type AnswerEditMode = 'none' | 'preview' | 'editing';

export interface AnswerEditorProps {
  item: QuestionRecord | PackQuestionRecord;
  mode: AnswerEditMode;
  onChangeMode: (mode: AnswerEditMode) => void;
  edit: (text: string) => Promise<boolean>;
}

/** Shows the user's answer and lets them edit it. */
export function AnswerEditor({ item, mode, onChangeMode, edit }: AnswerEditorProps) {
  // Not the draft of a new answer: that one may still exist if the user has answered on another device.
  const draftId = `edited_${item.id}`;
  const { draft, addDraft, removeDraftById } = useDraft(draftId);
  const showErrorAlert = useShowErrorAlert();
  const t = useTranslation();
  const answer = item.messages.find(({ fromUser }) => fromUser)?.text;
  if (!answer) return null;

  const dismiss = () => onChangeMode('none');
  const discard = () => {
    removeDraftById(draftId);
    dismiss();
  };
  const send = async (text: string) => {
    onChangeMode('none');
    if (await edit(text)) return removeDraftById(draftId);
    showErrorAlert({ source: 'edit_answer' });
    // The edited text is still in the draft.
    onChangeMode('editing');
  };
  return (
    <Modal
      visible={mode !== 'none'}
      animationIn="fadeIn"
      animationInTiming={120}
      backdropOpacity={0.6}
      onBackdropPress={dismiss}
      onBackButtonPress={dismiss}
      accessibilityLabel={t('daily-question.edit_answer_popout')}
      inline="m:0"
    >
      {mode === 'preview' ? (
        <EditAnswerOverlay
          message={answer}
          onEdit={() => onChangeMode('editing')}
          onDismiss={dismiss}
        />
      ) : null}
      {mode === 'editing' ? (
        <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" inline="f:1 jc:flex-end">
          <InputBox
            autoFocus
            editedText={answer}
            initialText={draft || answer}
            onChange={addDraft}
            onDismiss={discard}
            send={send}
          />
        </KeyboardAvoidingView>
      ) : null}
    </Modal>
  );
}

interface OverlayProps {
  /** The user's answer. */
  message: string;
  onEdit: () => void;
  onDismiss: () => void;
}

/** The user's answer, which scrolls if it is long, with a button to edit it. */
const EditAnswerOverlay = memo(function EditAnswerOverlay({
  message,
  onEdit,
  onDismiss,
}: OverlayProps) {
  const { top, bottom } = useSafeDimensions();
  return (
    <Column
      pointerEvents="box-none"
      inline="fs:1"
      style={{ paddingTop: top, paddingBottom: bottom }}
    >
      <ScrollView bounces={false}>
        <Pressable
          noFeedback
          accessible={false}
          accessibilityRole="none"
          tabIndex={-1}
          onPress={onDismiss}
        >
          <Row top inline="jc:flex-end pl:60 pr:8">
            <Column inline="fs:1 bg:@primaryColorLight br:16 btrr:0">
              <Label body inline="mv:4 mh:10">
                {message}
              </Label>
            </Column>
            <UserBubbleTip />
          </Row>
        </Pressable>
      </ScrollView>
      <Card
        onPress={onEdit}
        inline="as:flex-end w:60% mt:10 mr:8 br:16 pv:14 ph:20 fd:row ai:center"
      >
        <ImageIcon icon="pencilIcon" size={16} />
        <Label caption1 tr="daily-question.edit_answer_popout" inline="ml:20" />
      </Card>
    </Column>
  );
});
