import { memo, useCallback, useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Column, preparePlayer, Lottie } from '@/components';
import { Colors } from '@/core/theme';
import splash from '@assets/animations/splash.json';

import { rememberLateGreeting } from './greeting';
import { SplashBackground } from './SplashBackground';
import { useThematicSplash } from './useThematicSplash';

/** A good second longer than the animation, should its player never start. */
const MAX_WAIT_MS = 3000;
/** In browsers the player's engine comes over the network; nobody has to wait for a greeting. */
const READY_MS = Platform.OS === 'web' ? 300 : MAX_WAIT_MS;
const FADE = { duration: 150, easing: Easing.inOut(Easing.cubic) };

const ANIMATIONS = { splash };

interface Props {
  onCompleted: () => void;
}

/** Covers the app while its animation plays; what lies below can be touched as soon as it is seen. */
export const SplashOverlay = memo(function SplashOverlay({ onCompleted }: Props) {
  const { animation } = useThematicSplash();
  // Mount the player after the first frame, since it would delay that frame and the app below.
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setDrawn(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  const [hasPlayer, setHasPlayer] = useState(false);
  useEffect(() => void preparePlayer().then(setHasPlayer), []);
  const [isReady, setReady] = useState(false);
  const [isFading, setFading] = useState(false);
  const opacity = useSharedValue(1);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const fade = useCallback(() => {
    setFading(true);
    opacity.set(withTiming(0, FADE, () => scheduleOnRN(onCompleted)));
  }, [opacity, onCompleted]);

  useEffect(() => {
    if (!isDrawn) return;
    const giveUp = () => {
      // Unmount the player, or it would still start if it became ready later.
      if (!isReady) setDrawn(false);
      if (!isReady && hasPlayer) rememberLateGreeting();
      fade();
    };
    const timer = setTimeout(giveUp, isReady ? MAX_WAIT_MS : READY_MS);
    return () => clearTimeout(timer);
  }, [fade, hasPlayer, isDrawn, isReady]);

  return (
    <Animated.View style={[styles.cover, fading]} pointerEvents={isFading ? 'none' : 'auto'}>
      <SplashBackground />
      <Column inline="@fill @center">
        {isDrawn && hasPlayer ? (
          <Lottie
            source={ANIMATIONS[animation]}
            once
            onReady={() => setReady(true)}
            onAnimationFinish={fade}
            inline="w:45% ar:0.6 mt:26"
          />
        ) : null}
      </Column>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: Colors.primaryColor },
});
