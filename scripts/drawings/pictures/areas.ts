import { noor, deniz } from '../art/experts';
import { figure } from '../art/figure';
import { ball, box, heart, oval } from '../art/forms';
import { fill, line } from '../art/node';
import type { Node } from '../art/node';
import {
  coral,
  deepLilac,
  fandango,
  green,
  lilac,
  mint,
  paleLilac,
  salmon,
  teal,
  white,
  yellow,
} from '../art/palette';
import { clothes, kim, robin } from '../art/partners';
import { cup, plate, tablet, plant } from '../art/things/home';
import { bubble } from '../art/things/messages';
import { rideCar } from '../art/things/rideCar';
import { coin, piggyBank } from '../art/things/savings';
import { hearts, steam } from '../art/things/sparks';
import { cloud } from '../art/things/weather';
import { armsThat, together } from '../art/together';
import { gardeners } from './care';
import type { Picture } from './picture';

const [WIDTH, HEIGHT] = [750, 600];
const MIDDLE = WIDTH / 2;

/** The two stand in the middle, for rows show no more than a square of it. */
const area = (ground: string, hill: string, ...motif: Node[]): Picture => ({
  width: WIDTH,
  height: HEIGHT,
  art: [fill(box(0, 0, WIDTH, HEIGHT), ground), fill(oval(MIDDLE, 640, 560, 220), hill), ...motif],
});

/** One picture for each area of a relationship; everything in that area shows it. */
export const areaPictures: Record<string, Picture> = {
  'areas/communication': area(
    lilac,
    deepLilac,
    ...together(
      { mood: 'laughing', arms: [armsThat.tell] },
      { mood: 'happy', arms: [armsThat.rest] },
      { y: 326, scale: 0.76, gap: 56 },
    ),
    bubble(180, 110, white, 'right', [line('M-52 -16H52M-52 16H12', lilac, 14)], { at: [196, 92] }),
    bubble(140, 110, mint, 'left', [fill(heart(0, 3, 30), coral)], { at: [574, 88] }),
  ),
  'areas/conflict': area(
    salmon,
    '#F79F89',
    // Back to back they are no heart.
    figure(
      kim,
      { mood: 'sad', turn: -1, tilt: 5, headAt: [112, -64], wears: clothes.lilac },
      { at: [130, 268], scale: 0.78 },
    ),
    figure(
      robin,
      { mood: 'sad', turn: 1, tilt: 5, headAt: [112, -74] },
      { at: [620, 262], scale: 0.78, flip: true },
    ),
    cloud({ at: [375, 92] }, { hasBolt: true }),
  ),
  'areas/sex-intimacy': area(
    fandango,
    '#A22569',
    fill(ball(596, 110, 52), yellow),
    fill(ball(574, 96, 47), fandango),
    ...together(
      { mood: 'content', tilt: -18, headAt: [64, -56] },
      { mood: 'content', tilt: -14, headAt: [64, -70] },
      { y: 276, scale: 0.92, gap: 0 },
    ),
    fill('M88 430C180 380 262 438 372 404C482 370 560 436 662 396V600H88Z', lilac),
    fill(
      'M88 430C180 380 262 438 372 404C482 370 560 436 662 396V426C560 466 482 400 372 434C262 468 180 410 88 460Z',
      '#AEA9F7',
    ),
    ...hearts([
      [190, 520, 20, -8, '#AEA9F7'],
      [316, 500, 20, 8, '#AEA9F7'],
      [442, 508, 20, -8, '#AEA9F7'],
      [566, 500, 20, 8, '#AEA9F7'],
      [330, 60, 20, -12, salmon],
      [388, 34, 13, 12, coral],
    ]),
  ),
  'areas/emotional-connection': area(
    coral,
    '#E06C6E',
    fill(heart(MIDDLE, 288, 286), '#F3918F'),
    ...together(
      { tilt: -14, headAt: [84, -62], wears: clothes.lilac, arms: [armsThat.reach] },
      { tilt: -10, headAt: [80, -70], arms: [armsThat.holdHands] },
      { y: 240, scale: 0.84, gap: 6 },
    ),
  ),
  'areas/home-and-work': area(
    teal,
    '#66A6AD',
    fill(box(128, 196, 494, 404), white),
    fill(box(500, 40, 52, 120, 8), coral),
    line('M92 220L352 48Q375 34 398 48L658 220', coral, 40),
    ...together(
      {
        mood: 'happy',
        arms: [
          {
            d: 'M262 156C262 262 196 280 132 214',
            holds: plate({ at: [92, 150] }),
            hand: { shape: 'grip', rotate: -26 },
          },
        ],
      },
      {
        mood: 'content',
        arms: [
          {
            d: 'M262 156C262 270 186 282 110 232',
            holds: tablet({ at: [64, 190], rotate: -6 }),
            hand: { shape: 'grip', rotate: -40 },
          },
        ],
      },
      { y: 330, scale: 0.76, gap: 28 },
    ),
  ),
  'areas/family-friends': area(
    mint,
    '#AEDFC2',
    figure(
      deniz,
      { mood: 'laughing', turn: 1, headAt: [110, -70], wears: clothes.lilac },
      { at: [228, 244], scale: 0.62, flip: true },
    ),
    figure(
      noor,
      { mood: 'happy', turn: -1, headAt: [110, -70], wears: clothes.lilac },
      { at: [522, 244], scale: 0.62 },
    ),
    ...together({ mood: 'laughing' }, { mood: 'happy' }, { y: 290, scale: 0.72 }),
    fill(box(60, 478, 630, 44, 22), '#B98A63'),
    fill(box(60, 478, 630, 20, 10), '#CFA27B'),
    ...[176, 298, 452, 574].map(x => steam(x, 408, white)),
    ...[176, 298, 452, 574].map((x, index) =>
      cup(index % 2 ? 'white' : 'lilac', { at: [x, 444], scale: 1.05 }),
    ),
  ),
  'areas/money-and-finances': area(
    green,
    '#68AB83',
    ...together({ mood: 'happy', arms: [armsThat.reach] }, { mood: 'happy' }, { y: 250, gap: 30 }),
    piggyBank({ at: [375, 436], scale: 1.12 }),
    coin(382, 330, 32),
  ),
  'areas/meaning-and-growth': area(
    paleLilac,
    '#DDDAFB',
    fill(ball(MIDDLE, 250, 210), yellow, 0.55),
    ...gardeners({ at: [304, 236], scale: 0.78 }, { at: [462, 228], scale: 0.8 }),
    plant({ at: [386, 574], scale: 0.66 }),
    line('M384 340V354M400 346V366M388 368V376', teal, 8),
  ),
  'areas/fun-and-excitement': area(
    yellow,
    '#F5CF45',
    line('M-40 600C160 560 220 520 375 520S600 470 800 330', white, 26),
    line('M-40 600C160 560 220 520 375 520S600 470 800 330', coral, 10),
    rideCar(
      together(
        { mood: 'laughing', arms: [armsThat.cheer] },
        { mood: 'laughing', arms: [armsThat.cheer], wears: clothes.mint },
        { y: 230, scale: 0.74 },
      ),
      { at: [14, 18], rotate: -4 },
    ),
  ),
};
