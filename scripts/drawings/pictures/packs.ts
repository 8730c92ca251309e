import { duo } from '../art/duo';
import { ball, box, heart, oval } from '../art/forms';
import { fill, group, line } from '../art/node';
import type { Node } from '../art/node';
import { coral, ink, lilac, mint, salmon, teal, white, yellow } from '../art/palette';
import { bubble } from '../art/things/bubble';
import { clock } from '../art/things/clock';
import { hearts } from '../art/things/sparks';
import { topics } from './motifs';
import type { Picture } from './picture';

/** Twice as wide as high: white texts stand on the left, and lists show the right half alone. */
const [WIDTH, HEIGHT] = [788, 400];

const pack = (ground: string, hill: string, motif: Node[], scale = 1.4): Picture => ({
  width: WIDTH,
  height: HEIGHT,
  art: [
    fill(box(0, 0, WIDTH, HEIGHT), ground),
    fill(oval(588, 450, 520, 150), hill),
    group(motif, { at: [588, 206], scale }),
  ],
});

/** A storm that fits over a pot of tea. */
const teapot: Node[] = [
  line('M60 22C104 12 104 74 58 70', salmon, 15),
  fill('M-56 34L-100 -2L-88 -14L-44 8Z', salmon),
  fill('M-62 20C-62 -16 62 -16 62 20C62 66 44 90 0 90S-62 66 -62 20Z', salmon),
  fill(oval(0, -2, 40, 11), coral),
  fill(ball(0, -16, 9), coral),
  group(
    [
      ...[ball(-34, 0, 24), ball(0, -14, 32), ball(36, 0, 24), box(-46, -6, 94, 30, 14)].map(puff =>
        fill(puff, white),
      ),
      fill('M6 20L-14 46H0L-6 66L18 38H4L12 20Z', yellow),
    ],
    { at: [-38, -76] },
  ),
];

const compass: Node[] = [
  fill(ball(0, 0, 100), yellow),
  fill(ball(0, 0, 82), white),
  ...[0, 90, 180, 270].map(angle => group([line('M0 -70V-60', lilac, 8)], { rotate: angle })),
  group([fill('M0 -58L16 0H-16Z', coral), fill('M0 58L16 0H-16Z', teal)], { rotate: 32 }),
  fill(ball(0, 0, 8), ink),
];

/** Nobody would recognise the two behind these. */
const mask = (x: number): Node[] => [
  fill(box(x - 26, -11, 52, 20, 10), ink),
  ...[x - 11, x + 11].flatMap(eye => [
    fill(ball(eye, -1, 6.4), white),
    fill(ball(eye + 1, -1, 3.2), ink),
  ]),
];

const heist: Node[] = [
  duo(['glad', 'glad'], { at: [0, -66], scale: 1.3 }),
  group([...mask(-36), ...mask(36)], { at: [0, -19], scale: 1.3 }),
  fill('M-30 58C-46 74 -50 104 -28 104H28C50 104 46 74 30 58Z', mint),
  line('M-24 56H24', white, 9),
  fill(heart(0, 82, 13), coral),
];

/** One for each area, as there is one pack for each. */
export const packPictures: Record<string, Picture> = {
  'packs/emotional-connection': pack('#C4555A', '#B24A50', [
    clock({ scale: 0.5 }),
    ...hearts([
      [-92, -66, 15, -14, salmon],
      [88, -78, 12, 12, yellow],
      [96, 62, 16, 10, salmon],
    ]),
  ]),
  'packs/communication': pack('#6A5FC7', '#5C52B4', [
    bubble(150, 92, white, 'left', [line('M-46 -14H46M-46 12H14', lilac, 11)], { at: [-26, -44] }),
    bubble(130, 84, coral, 'right', [fill(heart(0, 2, 22), white)], { at: [34, 56] }),
  ]),
  'packs/conflict': pack('#2F7F8A', '#28707A', teapot),
  'packs/sex-intimacy': pack('#A22569', '#8F1F5C', topics['sex-intimacy'] ?? []),
  'packs/family-friends': pack('#3E7F5C', '#357150', topics['family-friends'] ?? []),
  'packs/money-and-finances': pack('#3C7A83', '#346B73', topics['money-and-finances'] ?? []),
  'packs/meaning-and-growth': pack('#7772D6', '#6963C4', compass, 1.3),
  'packs/fun-and-excitement': pack('#B9503F', '#A64637', heist),
};
