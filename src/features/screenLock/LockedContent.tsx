import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Button, Column, ImageIcon, Label, StatusBar } from '@/components';
import { Colors } from '@/core/theme';

interface Props {
  visible: boolean;
  onRetry: () => void;
}

/** Darkens the background to keep the text readable. */
export function LockedContent({ visible, onRetry }: Props) {
  const opacity = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    opacity.set(withTiming(0.4, { duration: 200 }));
  }, [opacity]);

  return (
    <>
      <StatusBar light />
      <Animated.View style={[styles.layer, fading]} />
      {visible ? (
        <Column inline="@fill @center ph:20">
          <ImageIcon icon="unlockIcon" size={48} light inline="mb:40" />
          <Label largeTitle center color={Colors.light} tr="screen-lock.title" inline="mb:8" />
          <Label body center color={Colors.light} tr="screen-lock.subtitle" inline="mb:40" />
          <Button short tr="screen-lock.cta" onPress={onRetry} />
        </Column>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black },
});
