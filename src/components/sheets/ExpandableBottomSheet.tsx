import { useCallback, useEffect, useState, memo, type ReactNode } from 'react';
import { type LayoutChangeEvent, Pressable, StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  FadeIn,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Colors, parseInline } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';

import { Column, touches } from '../layout/boxes';
import { Gap } from '../layout/spacing';
import { ModalScope } from '../portal/ModalScope';

type SheetPlace = 'closed' | 'docked' | 'expanded';

const PLACES: SheetPlace[] = ['closed', 'docked', 'expanded'];

/** The greatest height that the element has had so far. */
function useGrownHeight() {
  const [height, setHeight] = useState(0);
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    setHeight(known => Math.max(known, nativeEvent.layout.height));
  }, []);
  return { height, onLayout };
}

/**
 * Animates a sheet at the bottom edge between its places and returns the one it has reached. Only a change of
 * place is animated: when the content grows, the sheet stays where it is.
 */
function useSheetSlide(place: SheetPlace) {
  const header = useGrownHeight();
  const content = useGrownHeight();
  const [arrivedAt, setArrivedAt] = useState<SheetPlace>(place);
  const target = PLACES.indexOf(place);
  const position = useSharedValue(target);

  useEffect(() => {
    position.set(
      withTiming(target, undefined, finished => {
        if (finished) scheduleOnRN(setArrivedAt, place);
      }),
    );
  }, [position, target, place]);

  const below = [header.height + content.height, content.height, 0];
  const isMeasured = header.height > 0;
  const style = useAnimatedStyle(() => ({
    opacity: isMeasured ? 1 : 0,
    transform: [{ translateY: interpolate(position.get(), [0, 1, 2], below) }],
  }));
  return { header, content, arrivedAt, style };
}

interface ExpandableBottomSheetProps {
  visible?: boolean;
  /** Shows only the header. */
  collapsed?: boolean;
  Header?: ReactNode;
  Content?: ReactNode;
  onBackdropPress?: () => void;
  backgroundColor?: string;
  /** Called whenever the sheet has reached a place where it is visible. */
  onExpandingStart?: () => void;
}

/** A sheet that shows its header at the bottom edge and expands to show its content. */
export const ExpandableBottomSheet = memo(function ExpandableBottomSheet({
  visible = false,
  collapsed = false,
  Header,
  Content,
  onBackdropPress,
  backgroundColor = Colors.primaryColorLighter,
  onExpandingStart,
}: ExpandableBottomSheetProps) {
  const place = visible ? (collapsed ? 'docked' : 'expanded') : 'closed';
  const isExpanded = place === 'expanded';
  const { header, content, arrivedAt, style } = useSheetSlide(place);

  const arrived = useEffectEvent(() => onExpandingStart?.());
  useEffect(() => {
    if (arrivedAt !== 'closed') arrived();
  }, [arrivedAt]);

  return (
    <>
      {/* Reserves space, so that the header doesn't cover the end of the screen's content. */}
      {visible && arrivedAt !== 'closed' ? <Gap height={header.height} /> : null}
      <ModalScope
        active={isExpanded}
        onRequestClose={onBackdropPress}
        style={[styles.layer, touches['box-none']]}
      >
        {isExpanded ? (
          <Animated.View entering={FadeIn} style={[StyleSheet.absoluteFill, styles.backdrop]}>
            <Pressable
              accessible={false}
              aria-hidden
              tabIndex={-1}
              style={StyleSheet.absoluteFill}
              onPress={onBackdropPress}
            />
          </Animated.View>
        ) : null}
        <Animated.View style={[styles.sheet, { backgroundColor }, style]}>
          <Column onLayout={header.onLayout}>{Header}</Column>
          <Column onLayout={content.onLayout} aria-hidden={!isExpanded}>
            {Content}
          </Column>
        </Animated.View>
        {visible || arrivedAt !== 'closed' ? (
          <Column style={{ alignSelf: 'stretch', backgroundColor }}>
            <Gap bottom />
          </Column>
        ) : null}
      </ModalScope>
    </>
  );
});

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end', overflow: 'hidden' },
  backdrop: { backgroundColor: Colors.transparentBlack },
  sheet: parseInline('btw:1 blw:1 brw:1 btsr:12 bter:12 bc:@lightGrey'),
});
