import { Pressable } from 'react-native';
import type { AccessibilityActionEvent } from 'react-native';

import type { BubbleFrameProps } from './bubbleFrameProps';
import { styles } from './bubbleStyles';

/**
 * A double tap opens the item or photo that the message shows. Screen readers get a list of
 * actions in place of the long press.
 */
export function BubbleFrame({
  ref,
  style,
  label,
  moreLabel,
  open,
  more,
  children,
}: BubbleFrameProps) {
  const act = ({ nativeEvent }: AccessibilityActionEvent) =>
    nativeEvent.actionName === 'activate' ? open?.() : more?.();
  return (
    <Pressable
      ref={ref}
      accessibilityLabel={label}
      accessibilityActions={[
        { name: 'activate' },
        ...(more ? [{ name: 'longpress', label: moreLabel }] : []),
      ]}
      onAccessibilityAction={act}
      onLongPress={more}
      style={({ pressed }) => [style, pressed && more && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}
