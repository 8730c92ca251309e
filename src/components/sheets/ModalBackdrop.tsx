import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

import { Colors } from '@/core/theme';

interface Props {
  opacity: number;
  shown: SharedValue<number>;
  onPress?: () => void;
}

/** Screen readers close a dialog by their own gesture, so they needn't meet the backdrop. */
export function ModalBackdrop({ opacity, shown, onPress }: Props) {
  const dimming = useAnimatedStyle(() => ({ opacity: opacity * shown.get() }));
  return (
    <Pressable
      accessible={false}
      aria-hidden
      tabIndex={-1}
      testID="modal_backdrop"
      onPress={onPress}
      style={styles.cover}
    >
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: Colors.black }, dimming]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, cursor: 'auto' } });
