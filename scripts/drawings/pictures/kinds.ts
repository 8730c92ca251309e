/*
 * Holds a list of nodes for each kind of activity, keyed by its name and drawn about (0, 0), so
 * that whoever shows one can place and scale it as a whole. The small helpers build a part around
 * its own middle and then turn or move it, which keeps a turn from shifting the part.
 */
import { ball, box, heart } from '../art/forms';
import { duo } from '../art/halfFolk';
import { fill, group, line } from '../art/node';
import type { Node } from '../art/node';
import { coral, green, ink, lilac, mint, salmon, teal, white, yellow } from '../art/palette';
import { bubble } from '../art/things/messages';

/**
 * The mouth is a path around the face's own middle, with y growing downwards: ends at 16 and a
 * control point at 6 give a frown, ends at 9 and a control point at 24 a smile.
 */
const face = (x: number, y: number, colour: string, mouth: string): Node =>
  group(
    [
      fill(ball(0, 0, 42), colour),
      ...[-13, 13].map(eye => fill(ball(eye, -8, 4.6), ink)),
      line(mouth, ink, 5),
    ],
    { at: [x, y] },
  );

/**
 * Cards take no position: all turn about the same point, so different angles alone fan them out.
 */
const card = (rotate: number, colour: string, children: Node[] = []) =>
  group([fill(box(-58, -80, 116, 160, 20), colour), ...children], { rotate });

/**
 * Pips are given inside the square from -48 to 48, before the turn, and tilt with the die.
 */
const die = (colour: string, rotate: number, at: [number, number], pips: Node[]) =>
  group([fill(box(-48, -48, 96, 96, 22), colour), ...pips], { rotate, at });

/** A motif for each kind of activity, about (0, 0) and as large as those of the areas. */
export const kinds: Record<string, Node[]> = {
  questions: [
    duo(['glad', 'glad'], { at: [0, 6], scale: 1.06 }),
    bubble(
      150,
      104,
      white,
      'left',
      [
        line('M-17 -20C-15 -42 20 -42 18 -18C16 -3 0 -4 0 10', lilac, 11),
        fill(ball(0, 28, 7), lilac),
      ],
      { at: [0, -62] },
    ),
  ],
  quizzes: [
    face(-46, -54, salmon, 'M-13 16Q0 6 13 16'),
    face(48, -22, yellow, 'M-12 13H12'),
    face(-26, 52, green, 'M-14 9Q0 24 14 9'),
  ],
  games: [
    die(coral, -14, [-30, -40], [fill(heart(0, 2, 25), white)]),
    die(white, 12, [34, 44], [fill([-22, 0, 22].map(pip => ball(pip, pip, 8.5)).join(''), lilac)]),
  ],
  packs: [
    card(-16, teal),
    card(-4, mint),
    card(9, white, [fill(heart(0, -12, 30), coral), line('M-26 42H26', lilac, 10)]),
  ],
  exercises: [
    line('M0 -112V-100M-84 -74L-74 -66M84 -74L74 -66', yellow, 9),
    fill(ball(0, -20, 62), yellow),
    fill('M-30 26H30L24 62H-24Z', yellow),
    fill(heart(0, -20, 25), coral),
    line('M0 2V40', coral, 6),
    ...[66, 82].map(y => line(`M-22 ${y}H22`, ink, 11)),
  ],
};
