import { group, fill, line } from '../node';
import type { Placing } from '../node';
import { deepLilac, lilac, white } from '../palette';

const colours = { white: [white, '#DAD8F5'], lilac: [lilac, deepLilac] } as const;

/** A mug with its handle at the right, 60 wide. */
export const cup = (colour: keyof typeof colours, placing: Placing = {}) => {
  const [body, rim] = colours[colour];
  return group(
    [
      line('M24 -10Q46 -10 42 6Q38 18 22 16', body, 8),
      fill('M-30 -30H30V10C30 26 18 34 8 34H-8C-18 34 -30 26 -30 10Z', body),
      fill('M-30 -30H30V-21H-30Z', rim),
    ],
    placing,
  );
};
