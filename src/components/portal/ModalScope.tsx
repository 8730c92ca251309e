import { useContext, useEffect } from 'react';
import { BackHandler, StyleSheet, View, type ViewProps } from 'react-native';

import { useEffectEvent } from '@/lib/hooks';

import { PortalTarget } from './Portal';

interface ModalScopeProps extends ViewProps {
  active: boolean;
  onRequestClose?: () => void;
}

const takeTouch = () => true;

/**
 * A layer over the whole host. While `active` it is the only part that can be used: the phone's way back asks
 * to close it, and screen readers stay inside.
 */
export function ModalScope({ active, onRequestClose, style, ...props }: ModalScopeProps) {
  const addModal = useContext(PortalTarget)?.addModal;
  const requestClose = useEffectEvent(() => onRequestClose?.());

  useEffect(() => {
    if (!active) return;
    const reveal = addModal?.();
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      requestClose();
      return true;
    });
    return () => {
      subscription.remove();
      reveal?.();
    };
  }, [active, addModal]);

  return (
    <View
      {...props}
      // A touch in here is no touch of what the dialog was opened from, though that holds it.
      onStartShouldSetResponder={takeTouch}
      accessibilityViewIsModal={active}
      onAccessibilityEscape={onRequestClose}
      style={[StyleSheet.absoluteFill, style]}
    />
  );
}
