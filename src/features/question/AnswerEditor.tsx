import { KeyboardAvoidingView, Modal } from '@/components';
import { useDraft } from '@/content/questions';
import { useTranslation } from '@/core/texts';
import { InputBox } from '@/features/conversations';
import { useShowErrorAlert } from '@/navigation/alerts';
import type { PackQuestionRecord, QuestionRecord } from '@contract/content';

import { EditAnswerOverlay } from './EditAnswerOverlay';

/** Every change is kept at once, so that nothing typed is lost, whatever becomes of the answer. */
export function AnswerBar({ id, send }: { id: string; send: (text: string) => void }) {
  const { draft, addDraft } = useDraft(id);
  return <InputBox initialText={draft} onChange={addDraft} send={send} />;
}

export type AnswerEditMode = 'none' | 'preview' | 'editing';

interface Props {
  item: QuestionRecord | PackQuestionRecord;
  mode: AnswerEditMode;
  onChangeMode: (mode: AnswerEditMode) => void;
  edit: (text: string) => Promise<boolean>;
}

/** First shows the user's answer on its own, then lets it be edited. */
export function AnswerEditor({ item, mode, onChangeMode, edit }: Props) {
  // Not that of the answer: a half-typed one stays behind when the answer was given on another device.
  const draftId = `edited_${item.id}`;
  const { draft, addDraft, removeDraftById } = useDraft(draftId);
  const showErrorAlert = useShowErrorAlert();
  const t = useTranslation();
  const answer = item.messages.find(({ fromUser }) => fromUser)?.text;
  if (!answer) return null;

  const dismiss = () => {
    if (mode === 'editing') removeDraftById(draftId);
    onChangeMode('none');
  };
  const send = async (text: string) => {
    onChangeMode('none');
    if (await edit(text)) return removeDraftById(draftId);
    showErrorAlert({ source: 'edit_answer' });
    // With the text as it was typed.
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
        <EditAnswerOverlay message={answer} onEdit={() => onChangeMode('editing')} />
      ) : null}
      {mode === 'editing' ? (
        <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" inline="f:1 jc:flex-end">
          <InputBox
            editedText={answer}
            initialText={draft || answer}
            onChange={addDraft}
            onDismiss={dismiss}
            send={send}
          />
        </KeyboardAvoidingView>
      ) : null}
    </Modal>
  );
}
