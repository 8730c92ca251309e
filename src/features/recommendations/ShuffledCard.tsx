import type { ReactNode, Ref } from 'react';

import { Column, PulseIndicator } from '@/components';
import { Colors } from '@/core/theme';

import { ShuffleAnimation, type ShuffleHandle } from './ShuffleAnimation';

export interface ShuffledCardProps {
  ref?: Ref<ShuffleHandle>;
  isShuffling: boolean;
  children: ReactNode;
}

/** Shows that another recommendation is on its way, and replaces the card in motion. */
export const ShuffledCard = ({ ref, isShuffling, children }: ShuffledCardProps) => (
  <ShuffleAnimation ref={ref}>
    <Column>
      {children}
      {isShuffling ? (
        <Column pointerEvents="none" inline="@abs @center">
          <PulseIndicator size={40} color={Colors.textColor} />
        </Column>
      ) : null}
    </Column>
  </ShuffleAnimation>
);
