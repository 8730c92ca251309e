import { useDraft } from '@/content/questions';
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
  const answer = item.messages.find(({ fromUser }) => fromUser)?.text;
  if (!answer) return null;

  const dismiss = () => {
    removeDraftById(draftId);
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
    <>
      <EditAnswerOverlay
        visible={mode === 'preview'}
        message={answer}
        onEdit={() => onChangeMode('editing')}
        onDismiss={() => onChangeMode('none')}
      />
      {mode === 'editing' ? (
        <InputBox
          editedText={answer}
          initialText={draft || answer}
          onChange={addDraft}
          onDismiss={dismiss}
          send={send}
        />
      ) : null}
    </>
  );
}
