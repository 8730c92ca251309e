import { StyleSheet, Text, View } from 'react-native';

import { Colors, Typography } from '@/core/theme';

const EMOJIS = ['😂', '❤️', '☺️', '😢', '🙄', '👍'];

const { tabBar } = Typography(Colors);

/** In a plain `Text` phones show every emoji that the system supports. */
export const Emoji = ({ children, size }: { children: string; size?: number }) => (
  <Text
    style={[tabBar, styles.emoji, size ? { fontSize: size, lineHeight: size * 1.25 } : undefined]}
  >
    {children}
  </Text>
);

/** The reactions to the partner's message that can be chosen, in this order. */
export const supportedReactions = EMOJIS.map((emoji, position) => ({
  type: `reaction_${position}`,
  emoji,
}));

export const emojiOf = (type: string) =>
  supportedReactions.find(reaction => reaction.type === type)?.emoji;

/** The latest reaction, at the corner of the bubble. */
export function Reactions({ type }: { type: string | undefined }) {
  if (!type) return null;
  const emoji = emojiOf(type);
  return <View style={styles.badge}>{emoji ? <Emoji>{emoji}</Emoji> : null}</View>;
}

const styles = StyleSheet.create({
  emoji: { textAlignVertical: 'center' },
  badge: {
    position: 'absolute',
    right: -12,
    bottom: -6,
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    backgroundColor: Colors.backgroundColor,
    opacity: 0.9,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
