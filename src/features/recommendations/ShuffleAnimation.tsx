import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { Card, Column } from '@/components';
import { useCardSize } from '@/features/shared';
import { sleep } from '@/lib/utils';

import { TurningView } from './TurningView';
import { TURN_MS, type Turn } from './turns';

const DELAYS = [20, 120, 240, 330, 420, 570];

const tipAway: Turn = { from: 0, to: -90, easing: [0.67, -0.23, 0.88, 0.62] };
const flipPast: Turn = { from: 90, to: -90, easing: [0.45, 0, 0.55, 1] };
const turnIn: Turn = { from: 90, to: 0, easing: [0.12, 0.38, 0.23, 1.23] };

type Phase = 'idle' | 'intro' | 'shuffling' | 'outro';

export interface ShuffleHandle {
  startAnimation: () => Promise<void>;
  stopAnimation: () => Promise<void>;
}

/** How the card moves in each phase. It stays away while the empty ones pass. */
const turns: Record<Phase, Turn | undefined> = {
  idle: undefined,
  intro: tipAway,
  shuffling: tipAway,
  outro: turnIn,
};

/** An empty card. */
const PlaceholderCard = () => (
  <Card inline="br:5 ov:hidden" style={useCardSize()}>
    <Column inline="f:1 mb:60 bg:@dark/70" />
  </Card>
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

  // The card stays mounted in all phases, so that its picture needn't appear again.
  return (
    <Column>
      <TurningView aria-hidden={phase === 'shuffling'} turn={turns[phase]}>
        {phase === 'intro' ? held.children : children}
      </TurningView>
      {phase === 'shuffling' ? (
        <Column aria-hidden inline="@fill">
          {DELAYS.map(delay => (
            <TurningView key={delay} turn={flipPast} delay={delay} style={styles.over}>
              <PlaceholderCard />
            </TurningView>
          ))}
        </Column>
      ) : null}
    </Column>
  );
}

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
});
