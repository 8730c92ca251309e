import { deniz, noor } from '../art/experts';
import { figure } from '../art/figure';
import { ball, box, halfHeart, heart } from '../art/forms';
import { fill, group, line } from '../art/node';
import type { Node } from '../art/node';
import { coral, green, lilac, salmon, white, yellow } from '../art/palette';
import { clothes, kim, robin } from '../art/partners';
import { plate, tablet } from '../art/things/home';
import { bubble } from '../art/things/messages';
import { rideCar } from '../art/things/rideCar';
import { coin, piggyBank } from '../art/things/savings';
import { fireworks, hearts } from '../art/things/sparks';
import { cloud, moon } from '../art/things/weather';
import { armsThat, together } from '../art/together';
import type { Picture } from './picture';

const [WIDTH, HEIGHT] = [750, 600];

/** The centre of the bright object in each picture, which is about 130 wide. */
const LIGHT: [x: number, y: number] = [552, 200];

/** Places the partners' heads below a question of two lines, and inside the middle square that rows show. */
const STANCE = { x: 436, y: 438, scale: 0.74, gap: 16 };

/**
 * An evening with a single light. Cards show the picture under a dark veil and a white title. The veil turns pale
 * colours grey and warm ones brown, so the ground is deep and strong. The upper left stays empty for the title.
 */
const area = (ground: string, glow: string, ...motif: Node[]): Picture => ({
  width: WIDTH,
  height: HEIGHT,
  art: [
    fill(box(0, 0, WIDTH, HEIGHT), ground),
    fill(ball(...LIGHT, 236), glow, 0.28),
    fill(ball(...LIGHT, 136), glow, 0.42),
    ...motif,
  ],
});

const leaf = (side: 'left' | 'right', at: [number, number], rotate: number) =>
  group([fill(halfHeart(side, 0, -70, 70), green)], { at, rotate });

/** One picture for each area of a relationship, shared by all content of the area. */
export const areaPictures: Record<string, Picture> = {
  'areas/communication': area(
    '#5641EA',
    '#9A8CFF',
    ...together(
      { mood: 'laughing', arms: [armsThat.tell] },
      { mood: 'happy', arms: [armsThat.rest] },
      STANCE,
    ),
    bubble(128, 96, '#C3BCFF', 'left', [line('M-34 -13H34M-34 13H8', lilac, 12)], {
      at: [496, 174],
    }),
    bubble(116, 92, white, 'right', [fill(heart(0, 3, 28), coral)], { at: [568, 216] }),
  ),
  'areas/conflict': area(
    '#B5342A',
    '#FF9478',
    figure(
      kim,
      { mood: 'sad', turn: -1, tilt: 5, headAt: [112, -64], wears: clothes.lilac },
      { at: [226, 438], scale: 0.74 },
    ),
    figure(
      robin,
      { mood: 'sad', turn: 1, tilt: 5, headAt: [112, -74] },
      { at: [652, 438], scale: 0.74, flip: true },
    ),
    cloud({ at: [552, 178], scale: 0.72 }, { hasBolt: true }),
  ),
  'areas/sex-intimacy': area(
    '#BC137A',
    '#EE5BA6',
    moon('#FFCDBD', { at: LIGHT }),
    ...together(
      { mood: 'content', tilt: -18, headAt: [64, -56] },
      { mood: 'content', tilt: -14, headAt: [64, -70] },
      { ...STANCE, gap: 0 },
    ),
    fill('M146 540C236 496 326 552 436 518C546 484 626 540 726 500V600H146Z', lilac),
    fill(
      'M146 540C236 496 326 552 436 518C546 484 626 540 726 500V524C626 564 546 508 436 542C326 576 236 520 146 564Z',
      '#AEA9F7',
    ),
    ...hearts([
      [392, 262, 17, -12, '#FF8DBB'],
      [456, 224, 11, 12, '#FF8DBB'],
    ]),
  ),
  'areas/emotional-connection': area(
    '#DE305B',
    '#FF8B97',
    ...together(
      { tilt: -14, headAt: [84, -62], wears: clothes.lilac, arms: [armsThat.reach] },
      { tilt: -10, headAt: [80, -70], arms: [armsThat.holdHands] },
      { ...STANCE, gap: 6 },
    ),
    ...hearts([
      [552, 204, 62, 10, '#FFB9B9'],
      [450, 250, 22, -14, '#FF969F'],
    ]),
  ),
  'areas/home-and-work': area(
    '#0A7DA3',
    '#4FC0D2',
    line('M552 -10V124', '#B8ECF2', 7),
    fill(ball(552, 206, 32), '#FFF0B0'),
    fill(
      'M486 200C486 154 516 122 552 122S618 154 618 200Q618 208 610 208H494Q486 208 486 200Z',
      coral,
    ),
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
      { ...STANCE, gap: 28 },
    ),
  ),
  'areas/family-friends': area(
    '#009B7C',
    '#4CCBA6',
    line('M380 -20C430 150 600 230 790 130', white, 6, 0.8),
    fill(ball(472, 144, 23) + ball(602, 195, 23), yellow),
    fill(ball(534, 178, 23) + ball(674, 190, 23), coral),
    figure(
      deniz,
      { mood: 'laughing', turn: 1, headAt: [110, -70], wears: clothes.lilac },
      { at: [346, 424], scale: 0.58, flip: true },
    ),
    figure(
      noor,
      { mood: 'happy', turn: -1, headAt: [110, -70], wears: clothes.lilac },
      { at: [526, 424], scale: 0.58 },
    ),
    ...together({ mood: 'laughing' }, { mood: 'happy' }, { ...STANCE, y: 460, scale: 0.66 }),
  ),
  'areas/money-and-finances': area(
    '#0B9446',
    '#62C983',
    coin(...LIGHT, 64),
    ...together(
      { mood: 'happy', arms: [armsThat.reach] },
      { mood: 'happy' },
      { ...STANCE, gap: 30 },
    ),
    piggyBank({ at: [436, 546], scale: 0.84 }),
  ),
  'areas/meaning-and-growth': area(
    '#742DCD',
    '#A973F0',
    line('M436 610C436 500 424 420 434 360C444 300 490 284 547 264', green, 12),
    leaf('left', [446, 326], -30),
    leaf('right', [488, 290], -8),
    fill(halfHeart('left', 545, 152, 110), coral),
    fill(halfHeart('right', 550, 152, 110), salmon),
    ...together({ mood: 'content' }, { mood: 'happy' }, { ...STANCE, gap: 70 }),
  ),
  'areas/fun-and-excitement': area(
    '#2D5FE6',
    '#7FA6FF',
    fireworks({ at: LIGHT }),
    rideCar(
      together(
        { mood: 'laughing', arms: [armsThat.cheer] },
        { mood: 'laughing', arms: [armsThat.cheer] },
        { y: 300, scale: 0.78 },
      ),
      { at: [90, 176], scale: 0.88 },
    ),
  ),
};
