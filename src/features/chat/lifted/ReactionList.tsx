import { Pressable, Row } from '@/components';
import { Colors } from '@/core/theme';

import { Emoji, supportedReactions } from '../messages/reactions';

interface Props {
  /** What the user has said so far. */
  chosen: string | undefined;
  onChoose: (type: string) => void;
}

export const ReactionList = ({ chosen, onChoose }: Props) => (
  <Row inline="h:48 ph:6 br:24 bg:@backgroundColor @mediumShadow">
    {supportedReactions.map(({ type, emoji }) => (
      <Pressable
        key={type}
        accessibilityLabel={emoji}
        aria-selected={type === chosen}
        onPress={() => onChoose(type)}
        inline="w:40 h:40 br:20 @center"
        style={type === chosen && { backgroundColor: Colors.primaryColorLight }}
      >
        <Emoji size={24}>{emoji}</Emoji>
      </Pressable>
    ))}
  </Row>
);
