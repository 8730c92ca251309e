import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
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

interface TurnProps {
  /** Degrees. */
  from: number;
  to: number;
  delay?: number;
  easing?: typeof tipAway;
  isOver?: boolean;
  children: ReactNode;
}

/** Rotates once, when it is mounted. */
function Turn({ from, to, delay = 0, easing = flipPast, isOver, children }: TurnProps) {
  const angle = useSharedValue(from);
  useEffect(() => {
    angle.set(withDelay(delay, withTiming(to, { duration: TURN_MS, easing })));
  }, [angle, to, delay, easing]);
  const turned = useAnimatedStyle(() => ({
    // Hidden beyond 90 degrees, as the perspective would still show a stripe of the card.
    opacity: Math.abs(angle.get()) < 90 ? 1 : 0,
    transform: [
      { perspective: 600 },
      { translateY: -CARD_HEIGHT / 2 },
      { rotateX: `${angle.get()}deg` },
      { translateY: CARD_HEIGHT / 2 },
    ],
  }));
  const place = isOver ? ({ position: 'absolute', top: 0, left: 0, right: 0 } as const) : undefined;
  return <Animated.View style={[place, turned]}>{children}</Animated.View>;
}

/** An empty card. */
const PlaceholderCard = () => (
  <Card inline="br:5 ov:hidden" style={useCardSize()}>
    <Column inline="f:1 mb:60 bg:@dark/70" />
  </Card>
);

/** Several empty cards that flip one after the other. */
const SpinningAnimation = () => (
  <Column aria-hidden>
    {DELAYS.map((delay, index) => (
      <Turn key={delay} from={90} to={-90} delay={delay} isOver={index > 0}>
        <PlaceholderCard />
      </Turn>
    ))}
  </Column>
);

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

  if (phase === 'shuffling') return <SpinningAnimation />;
  if (phase === 'intro')
    return (
      <Turn key="intro" from={0} to={-90} easing={tipAway}>
        {held.children}
      </Turn>
    );
  if (phase === 'outro')
    return (
      <Turn key="outro" from={90} to={0} easing={turnIn}>
        {children}
      </Turn>
    );
  return children;
}
