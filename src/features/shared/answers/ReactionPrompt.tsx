import { Column } from '@/components';

import { AddReaction } from './AddReaction';
import { Reaction } from './Reaction';

export interface ReactionPromptProps {
  reaction?: string;
  addReaction?: () => void;
  /** It belongs to the partner's answer. */
  partner?: boolean;
  name?: string;
}

/** The line under an answer: how the other one reacted to it, or the way to react. */
export function ReactionPrompt({ reaction, addReaction, partner, name }: ReactionPromptProps) {
  if (!reaction && !addReaction) return null;
  // 78 from the edge of the screen, 20 of which the row keeps free.
  return (
    <Column inline={partner ? 'as:flex-start ml:58' : 'as:flex-end mr:58'}>
      {reaction ? (
        <Reaction reaction={reaction} name={name} onPress={addReaction} />
      ) : (
        <AddReaction onPress={addReaction} />
      )}
    </Column>
  );
}
