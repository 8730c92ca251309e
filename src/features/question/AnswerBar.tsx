import { useDraft } from '@/content/questions';
import { InputBox } from '@/features/conversations';

interface Props {
  /** The question's id. */
  id: string;
  send: (text: string) => void;
  /** On a page next to the visible one, the field mustn't open the keyboard. */
  isVisible?: boolean;
}

/** Each change is stored at once as a draft, so that nothing is lost if sending fails. */
export function AnswerBar({ id, send, isVisible = true }: Props) {
  const { draft, addDraft } = useDraft(id);
  return (
    <InputBox
      autoFocus={isVisible && Boolean(draft)}
      initialText={draft}
      onChange={addDraft}
      send={send}
    />
  );
}
