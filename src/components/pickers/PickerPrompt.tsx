import type { TextKey } from '@/core/texts';
import { parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { IconButton } from '../buttons/IconButton';
import { ImageIcon } from '../icons/ImageIcon';
import { Pressable } from '../pressing/Pressable';
import { Label } from '../text/Label';

interface Props {
  /** Makes it a row as in the settings. */
  title?: TextKey;
  text: string;
  /** What is chosen here, for screen readers. */
  name?: string;
  isChosen: boolean;
  inline?: InlineStyle;
  onPress: () => void;
}

/** Shows what is chosen, or asks to choose. */
export function PickerPrompt({ title, text, name, isChosen, inline, onPress }: Props) {
  if (title) {
    const style = parseInline(inline);
    return (
      <IconButton onlyBottom tr={title} secondaryText={text} style={style} onPress={onPress} />
    );
  }
  return (
    <Pressable
      accessibilityLabel={name && name !== text ? `${name}, ${text}` : text}
      inline={['fd:row ai:center pv:10 bbw:1 bc:@primaryColor', inline]}
      onPress={onPress}
    >
      <Label title2 inline="f:1">
        {text}
      </Label>
      <ImageIcon icon={isChosen ? 'doneIcon' : 'editIcon'} color="primaryColor" />
    </Pressable>
  );
}
