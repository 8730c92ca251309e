import type { KeyboardEvent, MouseEvent } from 'react';
import { View } from 'react-native';

import { useButtonRole } from '@/components/pressing/useButtonRole';

import type { BubbleFrameProps } from './bubbleFrameProps';

let isOnSelection = false;

/**
 * On selected text, the browser's own menu opens, which can copy it. That is decided before a right click, since macOS
 * then selects the word below the mouse.
 */
const lookForSelection = ({ currentTarget }: MouseEvent) => {
  const selection = getSelection();
  isOnSelection =
    selection?.type === 'Range' && selection.containsNode(currentTarget as Element, true);
};

/**
 * The keyboard reaches each message and opens its menu. For screen readers a text message is a button; one that
 * contains buttons or links can't be. The menu also opens on a long press or a right click, which browsers report
 * as the same event. The kit's `Pressable` isn't used, as it would take as long to render as the rest of the
 * message, and a chat has hundreds.
 */
export function BubbleFrame({ ref, style, label, open, more, children }: BubbleFrameProps) {
  const isButton = Boolean(more) && !open;
  // The text of a `<button>` can't be selected.
  const { ref: frame } = useButtonRole(isButton ? 'button' : 'none', ref);
  const lift = (event: MouseEvent | KeyboardEvent) => {
    event.preventDefault();
    more?.();
  };
  const events = more && {
    onMouseDown: lookForSelection,
    onContextMenu: (event: MouseEvent) => (isOnSelection ? undefined : lift(event)),
    // `detail` is 0 if the click came from a screen reader. Ignore clicks of the mouse.
    onClick: (event: MouseEvent) => (isButton && !event.detail ? lift(event) : undefined),
    onKeyDown: (event: KeyboardEvent) => {
      const isOnMessage = event.target === event.currentTarget;
      if (isOnMessage && (event.key === 'Enter' || event.key === ' ')) lift(event);
    },
  };
  return (
    <View
      ref={frame}
      role={isButton ? undefined : 'group'}
      aria-label={label}
      tabIndex={more ? 0 : undefined}
      style={style}
      {...events}
    >
      {children}
    </View>
  );
}
