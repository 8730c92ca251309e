import { useDraft } from '@/content/questions';
import { InputBox } from '@/features/conversations';

/** Each change is stored at once as a draft, so that nothing is lost if sending fails. */
export function AnswerBar({ id, send }: { id: string; send: (text: string) => void }) {
  const { draft, addDraft } = useDraft(id);
  return <InputBox initialText={draft} onChange={addDraft} send={send} />;
}
