import type { KeyboardEvent, MouseEvent } from 'react';
import { View } from 'react-native';

import type { BubbleFrameProps } from './bubbleFrameProps';

/**
 * A text message is a button that opens the menu, for the keyboard and screen readers. A message that
 * contains buttons can't be one. The menu also opens on a long press or a right click, which browsers report
 * as the same event. The kit's `Pressable` isn't used, as it would take as long to render as the rest of the
 * message, and a chat has hundreds.
 */
export function BubbleFrame({ ref, style, label, open, more, children }: BubbleFrameProps) {
  const isButton = Boolean(more) && !open;
  const lift = (event: MouseEvent | KeyboardEvent) => {
    event.preventDefault();
    more?.();
  };
  const events = more && {
    onContextMenu: lift,
    ...(isButton && {
      // `detail` is 0 if the click came from the keyboard or a screen reader. Ignore clicks of the mouse.
      onClick: (event: MouseEvent) => (event.detail ? undefined : lift(event)),
      onKeyDown: (event: KeyboardEvent) =>
        event.key === 'Enter' || event.key === ' ' ? lift(event) : undefined,
    }),
  };
  return (
    <View
      ref={ref}
      role={isButton ? 'button' : 'group'}
      aria-label={label}
      tabIndex={isButton ? 0 : undefined}
      style={style}
      {...events}
    >
      {children}
    </View>
  );
}
