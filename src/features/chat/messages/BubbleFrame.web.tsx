import type { KeyboardEvent, MouseEvent } from 'react';
import { View } from 'react-native';

import type { BubbleFrameProps } from './bubbleFrameProps';

/**
 * Words are a button that brings up the actions for keys and screen readers; what holds buttons of its own can't be
 * one. Everybody else presses long or with the other button of the mouse, which browsers report alike. The kit's
 * way to press costs as much as all the rest of a message, and a chat has hundreds of them.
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
      // Without a pointer there is no click that counts.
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
