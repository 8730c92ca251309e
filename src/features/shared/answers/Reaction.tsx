import { Column, Label, Pressable } from '@/components';
import { Colors } from '@/core/theme';

export interface ReactionProps {
  reaction: string;
  /** Whose reaction it is; the user's own without one. */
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
