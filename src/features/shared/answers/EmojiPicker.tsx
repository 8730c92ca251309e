import { memo } from 'react';
import { View } from 'react-native';

import { BottomSheet, Gap, Label, TouchableOpacity } from '@/components';
import { useTranslation } from '@/core/texts';
import { parseInline } from '@/core/theme';

/** In the order in which the picker shows them. */
export const reactionEmoji = `
  😂 😍 ☺️ 😢 🙄 🌹 🌸 ❤️ 🙏 🥰 🙌 💋 🍆 💩 😱 😤
  🤯 😿 🤝 🙊 🔥 🍕 🎻 🏩 🔮 🧼 🎉 🎁 🎀 🛎 ⏰ 🌶
  🍑 🍌 🌟 💑 😏 😎 🤓 😮 😗 😳 🤭 😰 🤷‍♀️ 🤷‍♂️ ✈️ 💸
  🦠 🍿 🤗 😘 🙈 👍 🤞 🥳 😉 🍻 😇 👌 🤔 🍒 ⚖️
`
  .trim()
  .split(/\s+/);

interface EmojiPickerProps {
  visible?: boolean;
  onSelected: (emoji: string) => void;
  onDismiss?: () => void;
}

const cell = parseInline('w:48 h:48 fg:1 @center');
// Fills the last line of the grid, so that its cells aren't wider than the others.
const emptyCells = Array.from({ length: 20 }, (_, index) => index);

export const EmojiPicker = memo(function EmojiPicker({
  visible = false,
  onSelected,
  onDismiss,
}: EmojiPickerProps) {
  const t = useTranslation();
  return (
    <BottomSheet
      expanded={visible}
      modalHeight={300}
      onDismiss={onDismiss}
      accessibilityLabel={t('daily-question.add_reaction')}
    >
      <View style={parseInline('fd:row fw:wrap bg:@light pt:10 ph:18')}>
        {reactionEmoji.map(emoji => (
          <TouchableOpacity key={emoji} style={cell} onPress={() => onSelected(emoji)}>
            <Label title2>{emoji}</Label>
          </TouchableOpacity>
        ))}
        {emptyCells.map(index => (
          <View key={index} style={[cell, { height: 0 }]} />
        ))}
      </View>
      <Gap bottom />
    </BottomSheet>
  );
});
