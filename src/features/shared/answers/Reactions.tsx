import { Column, ImageIcon, Label, Pressable } from '@/components';
import { Colors } from '@/core/theme';

export const AddReaction = ({ onPress }: { onPress?: () => void }) => (
  <Pressable
    testID="add_reaction_cta"
    onPress={onPress}
    inline="fd:row ai:center as:flex-start br:12 bw:1 bc:@primaryColor mt:6 pl:8 pr:4"
  >
    <Label caption2 color={Colors.primaryColor} tr="daily-question.add_reaction" inline="mr:4" />
    <ImageIcon icon="addReactionIcon" color="primaryColor" />
  </Pressable>
);

interface ReactionProps {
  reaction: string;
  /** The name of the person who reacted. By default it is the user. */
  name?: string;
  onPress?: () => void;
}

const look = 'br:12 bw:1 bc:@lightGrey mt:6 ph:8 pv:4';

export function Reaction({ reaction, name, onPress }: ReactionProps) {
  const text = (
    <Label
      caption2
      color={Colors.disabled}
      tr={name ? 'daily-question.reacted_with' : 'daily-question.you_reacted_with'}
      trOptions={{ name, reaction }}
    />
  );
  if (!onPress) return <Column inline={look}>{text}</Column>;
  return (
    <Pressable testID="react_cta" inline={look} onPress={onPress}>
      {text}
    </Pressable>
  );
}

interface ReactionPromptProps {
  reaction?: string;
  addReaction?: () => void;
  /** Whether the answer is the partner's. */
  partner?: boolean;
  name?: string;
}

/** The line under an answer: the reaction to it, or the button to add one. */
export function ReactionPrompt({ reaction, addReaction, partner, name }: ReactionPromptProps) {
  if (!reaction && !addReaction) return null;
  // 78 points from the edge of the screen. 20 of them are the row's padding.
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
