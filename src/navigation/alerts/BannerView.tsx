import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { Column, Label, Pressable, Row } from '@/components';
import { useShown } from '@/components/sheets/useShown';
import { useSwipeToClose } from '@/components/sheets/useSwipeToClose';
import { useSafeDimensions } from '@/core/theme';

import type { Banner } from './banners';

/** The approximate height of a banner. */
const HEIGHT = 100;

interface Props {
  banner: Banner;
  visible: boolean;
  hide: () => void;
}

export function BannerView({ banner, visible, hide }: Props) {
  const { title, message, icon, content, textColor, duration, motion = 225 } = banner;
  const { top } = useSafeDimensions();
  const above = banner.besideHeader ? top - 6 : 0;
  const { gesture, y, speed } = useSwipeToClose({ direction: 'up', threshold: 20, onSwipe: hide });
  const { shown } = useShown({
    visible,
    enter: motion,
    leave: motion,
    speed,
    distance: HEIGHT,
  });

  useEffect(() => {
    if (!visible || !duration) return;
    const timer = setTimeout(hide, duration);
    return () => clearTimeout(timer);
  }, [visible, duration, hide]);

  const place = useAnimatedStyle(() => ({
    opacity: Math.min(1, shown.get() * 4),
    transform: [
      { translateY: `${(shown.get() - 1) * 100}%` },
      { translateY: y.get() + above * shown.get() },
    ],
  }));

  const press = () => {
    hide();
    banner.onPress?.();
  };
  const texts = (
    <Row inline="ai:center">
      {icon}
      <Column inline="fs:1">
        <Label callout color={textColor} numberOfLines={2}>
          {title}
        </Label>
        {message ? (
          <Label caption1 color={textColor} numberOfLines={3} inline="mt:2">
            {message}
          </Label>
        ) : null}
      </Column>
    </Row>
  );

  const body = (
    <View role="alert" style={{ paddingTop: top + 12, ...styles.body, ...(above && styles.small) }}>
      {content ?? texts}
    </View>
  );
  return (
    <Animated.View
      style={[
        styles.banner,
        above ? styles.card : undefined,
        { backgroundColor: banner.background },
        place,
      ]}
      pointerEvents={visible ? 'auto' : 'none'}
    >
      {duration ? (
        <GestureDetector gesture={gesture}>
          <Pressable noFeedback onPress={press}>
            {body}
          </Pressable>
        </GestureDetector>
      ) : (
        body
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: { position: 'absolute', top: 0, left: 0, right: 0 },
  card: { left: 16, right: 148, borderRadius: 12 },
  small: { paddingTop: 8, paddingBottom: 8, paddingHorizontal: 12 },
  body: { paddingBottom: 16, paddingHorizontal: 20 },
});
