import { useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { onBackButton } from '@/core/hooks/backButton';
import { useEffectEvent } from '@/lib/hooks';

import { PortalTarget } from './Portal.web';

const blocked = new WeakMap<Element, number>();

const block = (element: Element, change: 1 | -1) => {
  const count = (blocked.get(element) ?? 0) + change;
  blocked.set(element, count);
  element.toggleAttribute('inert', count > 0);
};

/**
 * Disables focus, clicks and screen readers for everything inside `host` that lies below `layer`. It keeps a
 * count, because stacked dialogs may close in any order.
 */
function blockBelow(layer: Element, host: Element | null): () => void {
  const below: Element[] = [];
  for (let node: Element | null = layer; node && node !== host; node = node.parentElement) {
    for (let other = node.previousElementSibling; other; other = other.previousElementSibling) {
      below.push(other);
    }
  }
  below.forEach(element => block(element, 1));
  return () => below.forEach(element => block(element, -1));
}

/** In React the dialog is a child of the element that opened it, which must not get its presses. */
const ownPresses = {
  onClick: (event: MouseEvent) => event.stopPropagation(),
  onKeyDown: (event: KeyboardEvent) => event.stopPropagation(),
};

interface ModalScopeProps extends ViewProps {
  active: boolean;
  onRequestClose?: () => void;
}

/**
 * While `active`, keeps the focus inside, and closes with Escape and the browser's back button. Restores the focus
 * afterwards.
 */
export function ModalScope({ active, onRequestClose, style, ...props }: ModalScopeProps) {
  const ref = useRef<View>(null);
  // Read while rendering, before a field inside takes the focus.
  const [opened, setOpened] = useState<{ active: boolean; from: Element | null }>();
  if (opened?.active !== active) setOpened({ active, from: document.activeElement });
  const focusedBefore = opened?.from;
  const host = useContext(PortalTarget);
  const requestClose = useEffectEvent(() => onRequestClose?.());

  useEffect(() => {
    const layer = ref.current as unknown as HTMLElement | null;
    if (!active || !layer) return;

    const unblock = blockBelow(layer, host?.parentElement ?? layer.parentElement);
    // A dialog without a label gets its heading as its label.
    const heading = layer.querySelector('h1, h2, h3, [role=heading]')?.textContent;
    if (heading && !layer.ariaLabel) layer.ariaLabel = heading;
    if (!layer.contains(document.activeElement)) layer.focus({ preventScroll: true });

    const closeOnEscape = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented || layer.closest('[inert]')) return;
      // An alert lies over all layers, outside of them.
      if (event.target !== document.body && !layer.contains(event.target as Node)) return;
      event.preventDefault();
      requestClose();
    };
    // Captured, because text fields don't let their events bubble.
    document.addEventListener('keydown', closeOnEscape, true);
    const stopListening = onBackButton(requestClose);

    return () => {
      document.removeEventListener('keydown', closeOnEscape, true);
      stopListening();
      unblock();
      if (focusedBefore instanceof HTMLElement) focusedBefore.focus({ preventScroll: true });
    };
  }, [active, host, focusedBefore]);

  return (
    <View
      role={active ? 'dialog' : undefined}
      aria-modal={active}
      tabIndex={-1}
      {...props}
      {...ownPresses}
      ref={ref}
      style={[StyleSheet.absoluteFill, styles.layer, style]}
    />
  );
}

const styles = StyleSheet.create({ layer: { outlineStyle: 'solid', outlineWidth: 0 } });
