import { Pressable } from 'react-native';
import type { AccessibilityActionEvent } from 'react-native';

import type { BubbleFrameProps } from './bubbleFrameProps';
import { styles } from './bubbleStyles';

/** A double tap opens what the message shows; the list of actions has what a long press brings up. */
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
