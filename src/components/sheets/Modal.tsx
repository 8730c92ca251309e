import { memo } from 'react';
import { Platform, type ViewStyle } from 'react-native';

import { parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { ModalLayer, type ModalLayerProps } from './ModalLayer';

export interface ModalProps extends Omit<ModalLayerProps, 'visible'> {
  visible?: boolean;
  /** Called on the back button, on a press outside, and once more when the dialog has disappeared. */
  onDismiss?: () => void;
  atBottom?: boolean;
  atop?: boolean;
  inline?: InlineStyle;
}

/** A browser's window can be lower than the dialog, above all when the user has zoomed in. */
const scrolling = (Platform.OS === 'web' && {
  overflowX: 'hidden',
  overflowY: 'auto',
  justifyContent: 'safe center',
}) as ViewStyle | false;

export const Modal = memo(function Modal({
  visible = false,
  onDismiss,
  atBottom,
  atop,
  inline,
  style,
  ...layer
}: ModalProps) {
  const place = atop ? 'jc:flex-start' : atBottom && 'jc:flex-end m:0';
  return (
    <ModalLayer
      backdropOpacity={0.4}
      onBackButtonPress={onDismiss}
      onBackdropPress={onDismiss}
      onHidden={onDismiss}
      {...layer}
      visible={visible}
      style={[scrolling, style, parseInline(place), parseInline(inline)]}
    />
  );
});
