import { memo, useEffect } from 'react';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Colors, parseInline } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';

import { Column } from '../layout/Column';
import { Gap } from '../layout/Gap';
import { touches } from '../layout/touches';
import { ModalScope } from '../portal/ModalScope';
import { useSheetSlide } from './useSheetSlide';

interface ExpandableBottomSheetProps {
  visible?: boolean;
  /** Only the header shows. */
  collapsed?: boolean;
  Header?: ReactNode;
  Content?: ReactNode;
  onBackdropPress?: () => void;
  backgroundColor?: string;
  /** Called whenever the sheet has come to a place where it can be seen. */
  onExpandingStart?: () => void;
}

/** Stands at the lower edge of a screen with its header, and rises to show its content. */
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
      {/* The screen's own content ends above the docked header. */}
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
