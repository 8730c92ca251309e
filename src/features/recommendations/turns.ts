import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

/** A rotation about the top edge of a card. */
export interface Turn {
  /** Angles in degrees. At 90 and -90 nothing of the card is visible. */
  from: number;
  to: number;
  /** The control points of a Bézier curve. */
  easing: [x1: number, y1: number, x2: number, y2: number];
}

export const TURN_MS = 600;
export const CARD_HEIGHT = 235;
/** The distance of the eye, in points. */
export const PERSPECTIVE = 600;

export interface TurningViewProps {
  /** Begins when it is set. Without one, the content is flat. */
  turn?: Turn;
  /** Milliseconds. */
  delay?: number;
  style?: ViewStyle;
  children: ReactNode;
  'aria-hidden'?: boolean;
}
