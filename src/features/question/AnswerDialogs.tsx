import { EmojiPicker } from '@/features/shared';

import { AnswerEditor, type AnswerEditorProps } from './AnswerEditor';

interface Props extends Omit<AnswerEditorProps, 'edit'> {
  /** Absent if the user's answer can't be changed. */
  edit?: AnswerEditorProps['edit'];
  isReacting: boolean;
  onEndReacting: () => void;
  /** Absent if there can't be reactions to the partner's answer. */
  sendReaction?: (emoji: string) => void;
}

/** What opens over a question to edit the user's answer, or to react to the partner's. */
export function AnswerDialogs({ edit, isReacting, onEndReacting, sendReaction, ...editor }: Props) {
  return (
    <>
      {edit ? <AnswerEditor {...editor} edit={edit} /> : null}
      {sendReaction ? (
        <EmojiPicker
          visible={isReacting}
          onSelected={emoji => {
            onEndReacting();
            sendReaction(emoji);
          }}
          onDismiss={onEndReacting}
        />
      ) : null}
    </>
  );
}
