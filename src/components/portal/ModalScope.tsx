import { useContext, useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { onBackButton } from '@/core/hooks/backButton';
import { useEffectEvent } from '@/lib/hooks';

import { AddModal } from './Portal';

interface ModalScopeProps extends ViewProps {
  active: boolean;
  onRequestClose?: () => void;
}

const takeTouch = () => true;

/**
 * A layer over the whole host. While `active`, only this layer can be used: the phone's back button calls
 * `onRequestClose`, and screen readers stay inside.
 */
export function ModalScope({ active, onRequestClose, style, ...props }: ModalScopeProps) {
  // Outside of a portal this layer is part of the host's content, and would hide itself.
  const addModal = useContext(AddModal);
  const requestClose = useEffectEvent(() => onRequestClose?.());

  useEffect(() => {
    if (!active) return;
    const reveal = addModal?.();
    const stopListening = onBackButton(requestClose);
    return () => {
      stopListening();
      reveal?.();
    };
  }, [active, addModal]);

  return (
    <View
      {...props}
      // In React the dialog is a child of the element that opened it, which must not get its touches.
      onStartShouldSetResponder={takeTouch}
      accessibilityViewIsModal={active}
      onAccessibilityEscape={onRequestClose}
      style={[StyleSheet.absoluteFill, style]}
    />
  );
}
