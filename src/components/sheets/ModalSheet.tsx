import { memo } from 'react';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useSafeDimensions, useViewport } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { Column } from '../layout/boxes';
import { Container } from '../scrolling/Container';
import { ScrollableContainer } from '../scrolling/ScrollView';
import { Modal } from './Modal';

/** Room for a field and the buttons below it. */
const LEAST_HEIGHT = 260;

interface ModalSheetProps {
  expanded?: boolean;
  dismiss?: () => void;
  /** How far below the status area the sheet begins. In a low window, such as above a keyboard, it begins higher. */
  top?: number;
  padding?: number;
  containerInline?: InlineStyle;
  style?: StyleProp<ViewStyle>;
  /** Drawn over the top of the sheet. */
  header?: ReactNode;
  /** The content doesn't scroll then. */
  swipeDownToDismiss?: boolean;
  children?: ReactNode;
}

/** A sheet over the full width that leaves a strip of the screen to be seen above it. */
export const ModalSheet = memo(function ModalSheet({
  expanded = false,
  dismiss,
  top = 0,
  padding = 20,
  containerInline,
  style,
  header,
  swipeDownToDismiss,
  children,
}: ModalSheetProps) {
  const safeTop = useSafeDimensions().top;
  const lowest = useViewport().height - LEAST_HEIGHT;
  const distance = Math.max(safeTop, Math.min(safeTop + top, lowest));
  const Body = swipeDownToDismiss ? Container : ScrollableContainer;

  return (
    <Modal
      visible={expanded}
      animationInTiming={400}
      animationOutTiming={200}
      onBackdropPress={dismiss}
      onBackButtonPress={dismiss}
      onHidden={undefined}
      swipeDirection={swipeDownToDismiss ? 'down' : undefined}
      onSwipeComplete={dismiss}
      style={[{ margin: 0 }, style]}
    >
      <Body
        fill
        inline={[
          `pt:${padding} ph:${padding} pb:0 mt:${distance} bg:@backgroundColor btlr:12 btrr:12`,
          containerInline,
        ]}
      >
        {children}
      </Body>
      {header ? (
        <Column inline={`@top mt:${distance} btlr:12 btrr:12 ov:hidden`}>{header}</Column>
      ) : null}
    </Modal>
  );
});
