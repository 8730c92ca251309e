import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { TextKey } from '@/core/texts';
import { parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { IconButton } from '../buttons/IconButton';
import { ImageIcon } from '../icons/ImageIcon';
import { Pressable, type PressableProps } from '../pressing/Pressable';
import { Label } from '../text/Label';

interface PickerFaceProps extends PressableProps {
  /** Label for screen readers. If set, screen readers and the Tab key skip the content. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** Makes any element, such as a text field, open a picker when it is pressed. */
export function PickerFace({ children, accessibilityLabel, ...press }: PickerFaceProps) {
  const inner = accessibilityLabel
    ? ({ inert: true, importantForAccessibility: 'no-hide-descendants' } as const)
    : undefined;
  return (
    <Pressable {...press} accessibilityLabel={accessibilityLabel}>
      <View {...inner} style={{ pointerEvents: 'none' }}>
        {children}
      </View>
    </Pressable>
  );
}

interface Props {
  /** Makes it look like a row of the settings. */
  title?: TextKey;
  text: string;
  /** What is chosen here, for screen readers. */
  name?: string;
  isChosen: boolean;
  inline?: InlineStyle;
  onPress: () => void;
}

/** Shows the chosen value, or asks to choose one. */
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
