/** Parts of a cycle, from 0 to 1, at which the circles begin to move differently. */
export const STOPS = [0, 0.67, 1];

export interface PulseIndicatorProps {
  size?: number;
  color?: string;
}
