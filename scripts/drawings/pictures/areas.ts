import { ball, box, halfHeart, heart, oval } from '../art/forms';
import { fill, group, line } from '../art/node';
import type { Node } from '../art/node';
import {
  coral,
  deepLilac,
  fandango,
  green,
  ink,
  lilac,
  mint,
  paleLilac,
  salmon,
  teal,
  white,
  yellow,
} from '../art/palette';
import { bubble } from '../art/things/bubble';
import { cup } from '../art/things/cup';
import { plant } from '../art/things/plant';
import { hearts, steam } from '../art/things/sparks';
import type { Picture } from './picture';

const [WIDTH, HEIGHT] = [750, 600];

/** The motif stands in the middle, for some cards show no more than that. */
const area = (ground: string, hill: string, ...motif: Node[]): Picture => ({
  width: WIDTH,
  height: HEIGHT,
  art: [fill(box(0, 0, WIDTH, HEIGHT), ground), fill(oval(375, 640, 560, 220), hill), ...motif],
});

const balloon = (x: number, y: number, r: number, colour: string): Node =>
  group(
    [
      line(`M0 ${r}C-18 ${r + 60} 22 ${r + 110} 0 ${r + 170}`, white, 5),
      fill(`M-12 ${r + 14}L0 ${r - 8}L12 ${r + 14}Z`, colour),
      fill(oval(0, 0, r * 0.86, r), colour),
      line(
        `M${-r * 0.5} ${-r * 0.1}C${-r * 0.5} ${-r * 0.45} ${-r * 0.3} ${-r * 0.62} ${-r * 0.1} ${-r * 0.68}`,
        white,
        9,
        0.6,
      ),
    ],
    { at: [x, y] },
  );

const coin = (x: number, y: number) => [
  fill(ball(x, y, 30), '#E9B93A'),
  fill(ball(x, y, 22), yellow),
  fill(heart(x, y, 10), '#E9B93A'),
];

/** One picture for each area of a relationship; everything in that area shows it. */
export const areaPictures: Record<string, Picture> = {
  'areas/communication': area(
    lilac,
    deepLilac,
    bubble(290, 170, white, 'left', [line('M-92 -26H92M-92 22H30', lilac, 18)], { at: [330, 220] }),
    bubble(230, 150, coral, 'right', [fill(heart(0, 3, 40), white)], { at: [450, 390] }),
  ),
  'areas/conflict': area(
    salmon,
    '#F79F89',
    fill(heart(375, 300, 165), coral),
    line('M254 226C256 196 272 178 296 172', '#F9BCB9', 16),
    group(
      [
        fill(box(-120, -36, 240, 72, 36), '#FFE9C9'),
        fill(box(-42, -36, 84, 72), '#F7D7A6'),
        ...[-18, 18].flatMap(x => [-14, 14].map(y => fill(ball(x, y, 5), '#D9B27C'))),
      ],
      { at: [375, 310], rotate: -32 },
    ),
  ),
  'areas/sex-intimacy': area(
    fandango,
    '#A22569',
    fill(ball(520, 170, 66), yellow),
    fill(ball(492, 152, 60), fandango),
    fill(heart(322, 320, 120, -12), coral),
    fill(heart(444, 340, 104, 14), salmon),
    ...hearts([
      [250, 150, 18, -10, salmon],
      [382, 130, 13, 12, coral],
    ]),
  ),
  'areas/emotional-connection': area(
    coral,
    '#E06C6E',
    fill(halfHeart('left', 369, 130, 330), yellow),
    fill(halfHeart('right', 381, 130, 330), white),
    line('M318 318Q375 372 432 318', ink, 13),
  ),
  'areas/home-and-work': area(
    teal,
    '#66A6AD',
    fill(box(250, 260, 250, 210, 14), white),
    fill('M212 278L362 142Q375 130 388 142L538 278Q552 296 530 298H220Q198 296 212 278Z', coral),
    fill('M340 470V384A35 35 0 0 1 410 384V470Z', lilac),
    fill(heart(375, 250, 24), white),
    ...[282, 428].map(x => fill(box(x, 330, 42, 46, 8), yellow)),
  ),
  'areas/family-friends': area(
    mint,
    '#AEDFC2',
    fill(box(170, 402, 410, 30, 15), '#B98A63'),
    ...[230, 375, 520].map(x => steam(x, 250, white)),
    cup('lilac', { at: [228, 340], scale: 1.85 }),
    cup('white', { at: [370, 340], scale: 1.85 }),
    cup('lilac', { at: [512, 340], scale: 1.85 }),
  ),
  'areas/money-and-finances': area(
    green,
    '#68AB83',
    ...coin(375, 128),
    fill(box(262, 206, 226, 270, 54), white, 0.55),
    ...[
      [312, 432],
      [376, 438],
      [438, 430],
      [342, 380],
      [408, 382],
    ].flatMap(([x = 0, y = 0]) => coin(x, y)),
    fill(box(278, 188, 194, 34, 12), coral),
    line('M290 270V392', white, 12, 0.8),
  ),
  'areas/meaning-and-growth': area(
    paleLilac,
    '#DDDAFB',
    fill(ball(375, 250, 190), yellow, 0.55),
    plant({ at: [375, 510], scale: 1.15 }),
  ),
  'areas/fun-and-excitement': area(
    yellow,
    '#F5CF45',
    balloon(262, 240, 90, coral),
    balloon(502, 258, 84, teal),
    balloon(376, 186, 100, lilac),
  ),
};
