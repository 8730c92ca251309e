import type { ReactNode } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useAppDimensions } from '@/core/theme';

const FOLDING = { duration: 300 };

interface Props {
  /** Called once the row has folded away. If the row is still there afterwards, it opens again. */
  onFolded: () => Promise<unknown>;
  children: (fold: () => void) => ReactNode;
}

/** A row of a list that gives up its place smoothly. */
export function FoldingRow({ onFolded, children }: Props) {
  const { collectionItemHeight } = useAppDimensions();
  const height = useSharedValue<number>(collectionItemHeight);
  const opacity = useSharedValue(1);
  const look = useAnimatedStyle(() => ({ height: height.get(), opacity: opacity.get() }));

  const leave = async () => {
    await onFolded();
    height.set(collectionItemHeight);
    opacity.set(1);
  };
  const fold = () => {
    opacity.set(withSequence(withTiming(1), withTiming(0, FOLDING)));
    height.set(
      withSequence(
        withTiming(height.get()),
        withTiming(0, FOLDING, isFinished => {
          if (isFinished) scheduleOnRN(leave);
        }),
      ),
    );
  };
  return <Animated.View style={[{ overflow: 'hidden' }, look]}>{children(fold)}</Animated.View>;
}
