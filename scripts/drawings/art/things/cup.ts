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

/** A teacup 208 wide in which there is room for two; its rim is at (0, 0). */
export const teacup = (placing: Placing = {}) =>
  group(
    [
      line('M96 26Q138 20 130 52Q122 78 78 78', white, 15),
      fill('M-104 0H104C104 72 70 112 36 112H-36C-70 112 -104 72 -104 0Z', white),
      fill('M-104 0H104V18Q78 6 52 18T0 18T-52 18T-104 18Z', '#D9A36B'),
    ],
    placing,
  );
