/*
 * Builds a wide banner for each question pack, keyed by the pack's path. `pack` lays down the
 * ground, two half hearts in a slightly different tone with a gap of 8 between their origins, and
 * then the motif. The motif's nodes are written around (0, 0), and their order is their depth.
 * They are scaled by 0.88 before they are moved to (574, 200), so a motif 236 wide and 340 high
 * covers about 208 by 299. A shape meant to reach the left edge has to start far out: the water's
 * -660 ends up near -7.
 */
import { ball, box, halfHeart, heart, oval } from '../art/forms';
import { duo, halfFolk } from '../art/halfFolk';
import { dashed, fill, group, line, moved } from '../art/node';
import type { Node } from '../art/node';
import { coral, ink, lilac, mint, salmon, teal, white, yellow } from '../art/palette';
import { clock } from '../art/things/clock';
import { cup, teacup, sofa } from '../art/things/home';
import { bubble } from '../art/things/messages';
import { coin, GOLD } from '../art/things/savings';
import { cloud, umbrella } from '../art/things/weather';
import type { Picture } from './picture';

/**
 * A title stands on the left, white, so that the ground and its tone are dark enough for small text; lists show the right half
 * alone. The motif lies about the middle of that half, at most 236 wide and 340 high.
 */
const pack = (ground: string, tone: string, ...motif: Node[]): Picture => ({
  width: 788,
  height: 400,
  art: [
    fill(box(0, 0, 788, 400), ground),
    group([fill(halfHeart('left', 0, 0, 560), tone)], { at: [584, -84] }),
    group([fill(halfHeart('right', 0, 0, 560), tone)], { at: [592, -84] }),
    group(motif, { at: [574, 200], scale: 0.88 }),
  ],
});

/**
 * Each `ball` gives a piece of path, and the pieces are joined into a single node, so the stars of
 * one call share one fill; a star in another colour needs a node of its own. The numbers are in
 * the motif's space, before `pack` scales and moves it: [92, -150, 6] ends up near (655, 68) with
 * a radius of about 5.3. Stars listed before the two halves lie behind them, so their place in the
 * motif counts as well.
 */
const stars = (...list: [x: number, y: number, r: number][]) =>
  fill(list.map(star => ball(...star)).join(''), yellow);

/** The words of a language that only two people speak. */
const words = (colour: string) => [
  line('M-42 4Q-35 -9 -28 4T-14 4', colour, 7),
  fill(heart(7, 2, 10), coral),
  line('M34 -9V9M43 0H25', colour, 7),
];

/**
 * Only x varies, as both faces are at the same height. The masks fit a `duo` drawn without a
 * placement of its own, so they have to stay in one group with it and be scaled together: at 1.66,
 * the mask at x -36 moves to about -60 and still sits on its face. At -36 and 36 the bands, each
 * 62 wide, leave 10 between them. Both eye holes are one path, filled white after the dark band
 * because they are painted on it, not cut out.
 */
const mask = (x: number) =>
  group(
    [fill(box(-31, -12, 62, 24, 12), ink), fill(oval(-11, 0, 5, 6) + oval(11, 0, 5, 6), white)],
    { at: [x, 36] },
  );

/** One picture for each question pack, with the two halves in the middle of it. */
export const packPictures: Record<string, Picture> = {
  'packs/cpacktimetravel0000000001': pack(
    '#B24559',
    '#C14C61',
    line('M-112 96L-84 78M-122 52H-92M-106 10L-84 18', white, 8, 0.55),
    line('M-42 136L-58 162M42 136L58 162', ink, 13),
    clock({ at: [0, 70], scale: 0.46 }),
    duo(['glad', 'glad'], { at: [0, -146], scale: 1.24 }),
    line('M-50 -38Q0 -20 50 -38', mint, 15),
    line('M-50 -38Q-84 -52 -102 -34T-128 -40', mint, 13),
    stars([92, -150, 6], [-94, -132, 8], [112, -8, 7]),
  ),
  'packs/cpackfluent00000000000001': pack(
    '#6559C5',
    '#7166CE',
    duo(['glad', 'glad'], { at: [0, 4], scale: 1.56 }),
    bubble(122, 86, white, 'right', words(lilac), { at: [-62, -104] }),
    bubble(122, 86, mint, 'left', words(lilac), { at: [70, -80] }),
  ),
  'packs/cpackteapot00000000000001': pack(
    '#2A737D',
    '#347D87',
    cloud({ at: [-46, -146], scale: 0.72 }),
    line('M-112 -84L-120 -62M-96 -18L-104 4M112 -98L104 -76M122 -32L114 -10', mint, 7),
    duo(['glad', 'glad'], { at: [0, -28], scale: 1.34 }, { gap: 10 }),
    umbrella(106, { at: [-4, -36], scale: 0.9 }),
    teacup({ at: [0, 56] }),
  ),
  'packs/cpackcloser00000000000001': pack(
    '#BD2D80',
    '#C83D8C',
    line('M-122 -178Q0 -126 122 -178', white, 5, 0.7),
    ...[-92, -48, 0, 48, 92].map((x, index) =>
      fill(
        ball(x, -152 + 13 * (1 - (x / 92) ** 2) + 9, 10),
        [yellow, mint, coral, mint, yellow][index]!,
      ),
    ),
    sofa([duo(['tender', 'tender'], { at: [0, -56], scale: 1.5 }, { gap: 0, lean: 3 })]),
    fill(heart(0, -88, 17), salmon),
  ),
  'packs/cpacklongtable00000000001': pack(
    '#397555',
    '#44805F',
    line('M-130 -150Q-30 -96 74 -140T230 -130', white, 5, 0.7),
    ...(
      [
        [-92, -122, yellow],
        [-26, -106, coral],
        [44, -120, yellow],
        [118, -132, mint],
        [176, -124, yellow],
      ] as const
    ).map(([x, y, colour]) => fill(ball(x, y, 12), colour)),
    halfFolk('right', lilac, 'glad', { at: [-138, -28], scale: 1 }),
    halfFolk('left', teal, 'glad', { at: [160, -28], scale: 1 }),
    halfFolk('right', salmon, 'glad', { at: [168, -34], scale: 1.08 }),
    duo(['glad', 'glad'], { at: [10, -62], scale: 1.2 }),
    fill(box(-134, 66, 420, 34, 17), '#CFA27B'),
    fill(box(-134, 82, 420, 18, 9), '#B98A63'),
    line('M-104 104V190M120 104V190', '#B98A63', 16),

    cup('lilac', { at: [-52, 46], scale: 0.62 }),
    cup('white', { at: [70, 46], scale: 0.62 }),
    fill('M-30 38H44C42 58 28 68 7 68S-28 58 -30 38Z', white),
    fill(ball(-10, 30, 13) + ball(24, 30, 13), coral),
    fill(ball(7, 24, 14), yellow),
  ),
  'packs/cpacksmallchange000000001': pack(
    '#AF493B',
    '#BC5444',
    duo(['glad', 'glad'], { at: [0, -98], scale: 1.46 }),
    fill('M-92 22C-134 82 -126 164 -58 166H58C126 164 134 82 92 22Z', teal),
    line('M-92 20H92', GOLD, 17),
    fill(ball(-9, 4, 11) + ball(11, 4, 11), yellow),
    fill(heart(0, 100, 30), mint),
    coin(-100, -96, 23),
    coin(98, -124, 19),
    coin(112, -48, 25),
    coin(-114, -24, 17),
  ),
  'packs/cpackmapcompass0000000001': pack(
    '#4A4290',
    '#574F9F',
    fill(moved('M0 -58L13 -13L58 0L13 13L0 58L-13 13L-58 0L-13 -13Z', { at: [0, -122] }), yellow),
    dashed('M-112 -30Q-120 -92 -72 -112', white, 6),
    stars([-96, -160, 5], [108, -130, 6], [118, -40, 5], [84, -166, 4]),
    duo(['glad', 'glad'], { at: [0, -52], scale: 1.36 }),
    fill('M-124 36L-64 60H64L124 36L84 126H-84Z', white),
    fill('M-64 60L0 18L64 60L0 126Z', '#DAD8F5'),
    fill('M-64 60H64L0 126Z', white),
    fill(
      'M-660 124Q-630 98 -600 124T-540 124T-480 124T-420 124T-360 124T-300 124T-240 124T-180 124T-120 124T-60 124T0 124T60 124T120 124T180 124T240 124V240H-660Z',
      '#2F7F8A',
    ),
    line('M-90 150Q-76 138 -62 150T-34 150M36 166Q50 154 64 166T92 166', white, 7, 0.7),
  ),
  'packs/cpackheist000000000000001': pack(
    '#443C47',
    '#524957',
    fill('M-28 -220H28L132 150H-132Z', yellow, 0.26),
    fill(oval(0, 150, 132, 30), yellow, 0.26),
    fill('M-58 -112L-32 -146H32L58 -112L0 -50Z', mint),
    fill('M-20 -112L0 -146L20 -112L0 -50Z', white),
    line('M-58 -112H58', '#AEDFC2', 5),
    group([duo(['glad', 'glad']), mask(-36), mask(36)], { at: [0, -20], scale: 1.66 }),
  ),
};
