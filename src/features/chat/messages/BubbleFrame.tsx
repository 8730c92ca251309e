import { Pressable } from 'react-native';
import type { AccessibilityActionEvent } from 'react-native';

import { openLink } from '@/components';

import type { BubbleFrameProps } from './bubbleFrameProps';
import { styles } from './bubbleStyles';

/**
 * With a screen reader, a double tap opens what the message shows. The links in its text and its menu are in the
 * list of actions.
 */
export function BubbleFrame({
  ref,
  style,
  label,
  moreLabel,
  links,
  open,
  more,
  children,
}: BubbleFrameProps) {
  const act = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
    if (actionName === 'activate') open?.();
    else if (actionName === 'longpress') more?.();
    else void openLink(actionName);
  };
  return (
    <Pressable
      ref={ref}
      accessibilityLabel={label}
      accessibilityActions={[
        { name: 'activate' },
        ...links.map(address => ({ name: address, label: address })),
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
