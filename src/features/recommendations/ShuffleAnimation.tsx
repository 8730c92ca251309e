import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { Card, Column } from '@/components';
import { useCardSize } from '@/features/shared';
import { sleep } from '@/lib/utils';

const TURN_MS = 600;
/** The cards rotate around their top edge. */
const CARD_HEIGHT = 235;
const DELAYS = [20, 120, 240, 330, 420, 570];

const tipAway = Easing.bezier(0.67, -0.23, 0.88, 0.62);
const flipPast = Easing.bezier(0.45, 0, 0.55, 1);
const turnIn = Easing.bezier(0.12, 0.38, 0.23, 1.23);

type Phase = 'idle' | 'intro' | 'shuffling' | 'outro';

export interface ShuffleHandle {
  startAnimation: () => Promise<void>;
  stopAnimation: () => Promise<void>;
}

/** A style that rotates a card by an angle in degrees. */
const useTurned = (angle: SharedValue<number>) =>
  useAnimatedStyle(() => ({
    // Hidden beyond 90 degrees, as the perspective would still show a stripe of the card.
    opacity: Math.abs(angle.get()) < 90 ? 1 : 0,
    // Just before 90 degrees, the back of the card would cover the heading above it.
    backfaceVisibility: 'hidden',
    transform: [
      { perspective: 600 },
      { translateY: -CARD_HEIGHT / 2 },
      { rotateX: `${angle.get()}deg` },
      { translateY: CARD_HEIGHT / 2 },
    ],
  }));

/** An empty card. */
const PlaceholderCard = () => (
  <Card inline="br:5 ov:hidden" style={useCardSize()}>
    <Column inline="f:1 mb:60 bg:@dark/70" />
  </Card>
);

/** Rotates past once, when it is mounted. */
function PassingCard({ delay }: { delay: number }) {
  const angle = useSharedValue(90);
  useEffect(() => {
    angle.set(withDelay(delay, withTiming(-90, { duration: TURN_MS, easing: flipPast })));
  }, [angle, delay]);
  return (
    <Animated.View style={[styles.over, useTurned(angle)]}>
      <PlaceholderCard />
    </Animated.View>
  );
}

interface Props {
  ref?: Ref<ShuffleHandle>;
  children: ReactNode;
}

/** Flips the card away, then several empty ones, and finally the new card into view. */
export function ShuffleAnimation({ ref, children }: Props) {
  const [phase, setPhase] = useState<Phase>('idle');
  // Keep the former content while its card flips away.
  const [held, hold] = useState({ phase, children });
  if (held.phase !== phase) hold({ phase, children });

  const drawn = useRef(phase);
  useEffect(() => {
    drawn.current = phase;
  }, [phase]);
  useImperativeHandle(
    ref,
    () => ({
      async startAnimation() {
        setPhase('intro');
        await sleep(TURN_MS);
        setPhase(now => (now === 'intro' ? 'shuffling' : now));
      },
      async stopAnimation() {
        if (drawn.current === 'intro') await sleep(TURN_MS);
        setPhase('outro');
        await sleep(TURN_MS);
        setPhase(now => (now === 'outro' ? 'idle' : now));
      },
    }),
    [],
  );

  const angle = useSharedValue(0);
  useEffect(() => {
    if (phase === 'intro') angle.set(withTiming(-90, { duration: TURN_MS, easing: tipAway }));
    if (phase !== 'outro') return;
    angle.set(90);
    angle.set(withTiming(0, { duration: TURN_MS, easing: turnIn }));
  }, [phase, angle]);

  // The card stays mounted in all phases, so that its picture needn't appear again.
  return (
    <Column>
      <Animated.View aria-hidden={phase === 'shuffling'} style={useTurned(angle)}>
        {phase === 'intro' ? held.children : children}
      </Animated.View>
      {phase === 'shuffling' ? (
        <Column aria-hidden inline="@fill">
          {DELAYS.map(delay => (
            <PassingCard key={delay} delay={delay} />
          ))}
        </Column>
      ) : null}
    </Column>
  );
}

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
});
