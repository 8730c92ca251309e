/*
 * Builds square portraits out of the two partner figures. `expert` spreads the changed looks over
 * a base partner last, so an entry can bring back the freckles that are otherwise switched off,
 * then lays its extras over the head. The picture of both partners goes straight to `portrait`
 * instead and places two whole figures.
 */
import { figure } from '../art/figure';
import { ball } from '../art/forms';
import { fill, group, line } from '../art/node';
import type { Node } from '../art/node';
import { ink, white, yellow } from '../art/palette';
import { clothes, kim, robin } from '../art/partners';
import type { Partner } from '../art/partners';
import type { Picture } from './picture';

const SIZE = 480;

/** On a clear ground: half a heart in the expert's colour shows behind. */
const portrait = (...art: Node[]): Picture => ({ width: SIZE, height: SIZE, art });

/**
 * Both the figure's head and the extras are put here, so they move together. The outer group
 * brings it to the middle of the canvas: 47 + 1.35 × 143 is about 240, half of 480.
 */
const HEAD: [number, number] = [143, -76];

/** The looks of one of the two, changed; `extras` lie on the face, around (0, 0). */
const expert = (base: Partner, looks: Partial<Partner>, extras: Node[] = []) =>
  portrait(
    group(
      [
        figure(
          { ...base, freckles: false, striped: false, ...looks },
          { mood: 'happy', headAt: HEAD },
          {},
        ),
        group(extras, { at: HEAD, scale: 1.4 }),
      ],
      { at: [47, 296], scale: 1.35 },
    ),
  );

/**
 * Drawn before the scaling by 1.4. The lenses have a radius of 13 about -16 and 16, so their inner
 * edges lie at -3 and 3, just where the bridge starts and ends.
 */
const glasses = [
  ...[-16, 16].map(x => line(ball(x, -1, 13), ink, 3.4)),
  line('M-3 -2Q0 -5 3 -2', ink, 3.4),
];
const earrings = [-45, 45].map(x => fill(ball(x, 17, 5), yellow));
/**
 * The fill hides the part of the face under it, so the white mouth has to follow it in the list.
 */
const beard = [
  fill(
    'M-39 6C-36 44 -20 56 0 56S36 44 39 6C34 18 24 14 14 12Q0 8 -14 12C-24 14 -34 18 -39 6Z',
    '#6E5A52',
  ),
  line('M-9 24Q0 32 9 24', white, 4),
];

/** They are made up, and look as if our two had drawn them. */
export const expertPictures: Record<string, Picture> = {
  'experts/alix': expert(
    robin,
    { hair: '#8C8795', shine: '#A9A4B3', clothes: clothes.yellow },
    glasses,
  ),
  'experts/deniz': expert(kim, {
    ...{ skin: '#E3A889', shade: '#C98A6B', hair: '#2F2A33', shine: '#4A4351' },
    clothes: clothes.coral,
  }),
  'experts/lou': expert(
    kim,
    { hair: '#F2A0B4', shine: '#FBC3D0', clothes: clothes.mint, freckles: true },
    earrings,
  ),
  'experts/noor': expert(
    robin,
    {
      ...{ skin: '#D69A78', shade: '#B97D5D', hair: '#5A3A2E', shine: '#7A5242' },
      clothes: clothes.coral,
    },
    earrings,
  ),
  'experts/robin': expert(
    kim,
    { hair: '#6E5A52', shine: '#8B756B', clothes: clothes.lilac },
    beard,
  ),
  'experts/twained': portrait(
    figure(kim, { mood: 'happy' }, { at: [237, 214], scale: 0.8, flip: true }),
    figure(robin, { mood: 'happy' }, { at: [243, 214], scale: 0.8 }),
  ),
};
