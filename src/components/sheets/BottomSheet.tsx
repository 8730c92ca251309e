import { memo, type ReactNode, useCallback, useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { Colors, useSafeDimensions, useViewport } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';
import { Column, Row } from '../layout/boxes';
import { Filler, Separator } from '../layout/spacing';
import { Label, type LabelProps } from '../text/Label';
import { ModalLayer } from './ModalLayer';
import { SheetContent } from './SheetContent';
import { useInnerScroll } from './useSwipeToClose';

interface BottomSheetHeaderProps {
  title?: LabelProps['tr'];
  onClose: () => void;
}

const BottomSheetHeader = ({ title, onClose }: BottomSheetHeaderProps) => (
  <>
    <Row inline="pv:10 ph:16">
      <Filler width={24} />
      {title ? (
        <Label headline center accessibilityRole="header" tr={title} inline="f:1" />
      ) : (
        <Filler />
      )}
      <ImageIcon icon="closeIcon" onPress={onClose} />
    </Row>
    <Separator />
  </>
);

/** Lets the press that opens or closes the sheet be seen first. */
const DELAY = 40;

/** Follows the `expanded` prop, but can also close by itself. */
function useExpanded(expanded: boolean) {
  const [open, setOpen] = useState(false);
  const close = useCallback(() => setOpen(false), []);
  const closeLater = useCallback(() => void setTimeout(close, DELAY), [close]);

  useEffect(() => void setTimeout(() => setOpen(expanded), DELAY), [expanded]);

  return { open, close, closeLater };
}

interface BottomSheetProps extends Pick<BottomSheetHeaderProps, 'title'> {
  expanded?: boolean;
  /** Called when the sheet has closed, whatever closed it. */
  onDismiss?: () => void;
  /** Reaches up to the status area, leaving room for the tabs. */
  fullScreen?: boolean;
  /** Replaces the title and the close button. */
  HeaderComponent?: ReactNode;
  /** As high as its content without one. */
  modalHeight?: number;
  /** What screen readers call it; without one, its heading. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** Options and the like from the bottom edge. Unlike the other dialogs it closes itself, then reports. */
export const BottomSheet = memo(function BottomSheet({
  expanded = false,
  title,
  onDismiss,
  fullScreen,
  HeaderComponent,
  modalHeight,
  accessibilityLabel,
  children,
}: BottomSheetProps) {
  const { open, close, closeLater } = useExpanded(expanded);
  const viewport = useViewport();
  const { top, tabBarHeight } = useSafeDimensions();
  const tallest = viewport.height - top - tabBarHeight;

  const { scroll, onScroll } = useInnerScroll(open);
  const [height, setHeight] = useState<number>();

  return (
    <ModalLayer
      visible={open}
      travel={height}
      backdropOpacity={0.4}
      onBackdropPress={close}
      onBackButtonPress={close}
      swipeDirection="down"
      onSwipeComplete={close}
      scroll={scroll}
      onHidden={onDismiss}
      accessibilityLabel={accessibilityLabel}
      style={styles.place}
    >
      <KeyboardAvoidingView behavior="padding">
        <Column
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[styles.sheet, { maxHeight: tallest, height: fullScreen ? tallest : modalHeight }]}
        >
          <Column inline="as:center w:45 h:5 br:5 mt:8 bg:@lightGrey" />
          {HeaderComponent ?? <BottomSheetHeader title={title} onClose={closeLater} />}
          <GestureDetector gesture={scroll.gesture}>
            <Animated.ScrollView
              bounces={false}
              keyboardShouldPersistTaps="handled"
              onScroll={onScroll}
              scrollEventThrottle={16}
              contentContainerStyle={fullScreen && styles.stretched}
            >
              <SheetContent>{children}</SheetContent>
            </Animated.ScrollView>
          </GestureDetector>
        </Column>
      </KeyboardAvoidingView>
    </ModalLayer>
  );
});

const styles = StyleSheet.create({
  place: { margin: 0, justifyContent: 'flex-end' },
  sheet: {
    backgroundColor: Colors.backgroundColor,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  },
  stretched: { flexGrow: 1 },
});
