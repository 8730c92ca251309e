import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { Label } from '@/components';
import { useTranslation } from '@/core/texts';
import { parseInline } from '@/core/theme';

const LETTER = 8;

/** Makes room for itself beside the field, then appears. */
export function CancelButton({ visible }: { visible: boolean }) {
  const text = useTranslation()('explore.search_cancel');
  const target = visible ? text.length * LETTER : 0;
  const width = useSharedValue(0);
  const opacity = useSharedValue(0);
  const look = useAnimatedStyle(() => ({ minWidth: width.get(), opacity: opacity.get() }));

  useEffect(() => {
    width.set(withTiming(target, { duration: 300, easing: Easing.ease }));
    opacity.set(withDelay(150, withTiming(target ? 1 : 0, { duration: 200, easing: Easing.exp })));
  }, [target, width, opacity]);

  return (
    <Animated.View style={[parseInline('h:40 ml:10 @center'), look]}>
      <Label calloutSmall numberOfLines={1} inline="c:@primaryColor">
        {text}
      </Label>
    </Animated.View>
  );
}
