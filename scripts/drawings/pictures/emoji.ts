/*
 * Draws four small pictures on one 128 by 128 canvas, each a flat list of nodes in canvas
 * coordinates. Nothing fills the ground, so what a shape leaves free stays clear.
 */
import { ball, box, heart as heartForm } from '../art/forms';
import { fill, group, line } from '../art/node';
import type { Node } from '../art/node';
import { coral, ink, lilac, teal, yellow } from '../art/palette';
import type { Picture } from './picture';

const GOLD = '#E9B93A';

const emoji = (...art: Node[]): Picture => ({ width: 128, height: 128, art });

export const heart = emoji(
  fill(heartForm(64, 66, 54), coral),
  line('M26 46C28 34 36 28 44 28', '#F9BCB9', 8),
);

/**
 * The handles come first, so that the cup covers their inner ends, which start at x 34 and 94,
 * inside its rim from 30 to 98.
 */
export const trophy = emoji(
  line('M34 28H18C16 52 26 62 42 64M94 28H110C112 52 102 62 86 64', GOLD, 9),
  fill('M57 74H71L76 100H52Z', GOLD),
  fill(box(36, 98, 56, 16, 6), ink),
  fill('M30 14H98C100 52 90 82 64 82S28 52 30 14Z', yellow),
  line('M44 28C44 44 48 54 54 60', '#FFF3BF', 7),
  fill(heartForm(68, 42, 12), coral),
);

export const scale = emoji(
  line('M64 24V104M40 108H88', ink, 9),
  line('M24 36L64 26L104 36', ink, 8),
  line('M24 38L8 74M24 38L40 74M104 38L88 74M104 38L120 74', '#8D8594', 4),
  fill('M4 74H44C44 88 36 94 24 94S4 88 4 74Z', lilac),
  fill('M84 74H124C124 88 116 94 104 94S84 88 84 74Z', coral),
  fill(ball(64, 24, 9), yellow),
);

/**
 * The second tear is the first moved 52 to the right: their tips at x 38 and 90 lie 26 to either
 * side of the face's middle, 64.
 */
export const crying = emoji(
  fill(ball(64, 64, 56), yellow),
  group([line('M36 56Q44 48 52 56M76 56Q84 48 92 56', ink, 7), line('M50 94Q64 80 78 94', ink, 7)]),
  fill('M38 66C44 78 48 84 48 92A10 11 0 0 1 28 92C28 84 32 78 38 66Z', teal),
  fill('M90 66C96 78 100 84 100 92A10 11 0 0 1 80 92C80 84 84 78 90 66Z', teal),
);
