/*
 * Holds the icons that are assembled from several glyphs or plain shapes, all in a box 256 wide.
 * Joining path strings with `+` makes one path, while separate array entries stay separate paths.
 * `draw` looks here before it turns to the single glyphs in `picks`, scales every path to the
 * icon's own box and copies any colour or fill rule unchanged. Entries are computed when the
 * module loads, so the glyph files are read then.
 */
import type { IconName } from '@/components/icons/iconNames';

import { piece, place } from './piece';
import { bar, bow, disc, ring } from './shapes';

/**
 * For a path that needs its own colour or fill rule; a plain string carries neither. `draw`
 * replaces just `d`, so the other fields reach the JSON as written here.
 */
export interface Painted {
  d: string;
  fill?: string;
  /**
   * Makes overlapping shapes that run in the same direction count as filled, where even-odd would
   * cut a hole. Don't put it on a path with `ring`: both its circles run the same way, so the hole
   * would close.
   */
  fillRule?: 'nonzero';
}

const DARK = '#443C47';

const eyes = disc(92, 108, 16) + disc(164, 108, 16);
/**
 * One path whose holes rely on even-odd filling. The ring reaches from radius 84 to 108. A point
 * on the bare face lies inside both circles, an even count, and stays empty; one in an eye lies
 * inside three shapes and is filled. The mouth must therefore stay clear of the eyes and the ring.
 */
const face = (mouth: string) => [ring(128, 128, 96) + eyes + mouth];

/**
 * The body is an arc of radius 84 about (96, 104), with a rounded tail at the lower left. `only`
 * picks a sub-path by its position in the glyph, so a glyph drawn in another order would give
 * another part.
 */
const frontBubble =
  'M19.66 139.09L12.82 162.35A20 20 0 0 0 37.65 187.18L60.91 180.34A84 84 0 1 0 19.66 139.09Z' +
  piece('chats-circle', { only: [1] });
/**
 * Its last arc bends inwards along the front bubble's own circle: (172.29, 68.9) and (83.67,
 * 187.08) both lie 84 from (96, 104). The two bubbles thus meet without overlapping, and reshaping
 * one means reshaping the other.
 */
const backBubble =
  'M172.29 68.9A84 84 0 0 1 236.34 187.09L243.18 210.35A20 20 0 0 1 218.35 235.18L195.09 228.34' +
  'A84.06 84.06 0 0 1 83.67 187.08A84 84 0 0 0 172.29 68.9Z' +
  piece('chats-circle', { only: [2] });

/**
 * Colour and outline in pairs, in the logo's own coordinates, where its centre is (130.55,
 * 130.55). `googleIcon` shrinks them to 0.82 about (128, 128) and moves them to (126, 125), which
 * brings that centre to about (128.1, 127.1). All four need the same placing to keep fitting
 * together.
 */
const GOOGLE = [
  [
    '#4285F4',
    'M255.878 133.451c0-10.734-.871-18.567-2.756-26.69H130.55v48.448h71.947c-1.45 12.04-9.283 30.172-26.69 42.356l-.244 1.622l38.755 30.023l2.685.268c24.659-22.774 38.875-56.282 38.875-96.027',
  ],
  [
    '#34A853',
    'M130.55 261.1c35.248 0 64.839-11.605 86.453-31.622l-41.196-31.913c-11.024 7.688-25.82 13.055-45.257 13.055c-34.523 0-63.824-22.773-74.269-54.25l-1.531.13l-40.298 31.187l-.527 1.465C35.393 231.798 79.49 261.1 130.55 261.1',
  ],
  [
    '#FBBC04',
    'M56.281 156.37c-2.756-8.123-4.351-16.827-4.351-25.82c0-8.994 1.595-17.697 4.206-25.82l-.073-1.73L15.26 71.312l-1.335.635C5.077 89.644 0 109.517 0 130.55s5.077 40.905 13.925 58.602z',
  ],
  [
    '#EA4335',
    'M130.55 50.479c24.514 0 41.05 10.589 50.479 19.438l36.844-35.974C195.245 12.91 165.798 0 130.55 0C79.49 0 35.393 29.301 13.925 71.947l42.211 32.783c10.59-31.477 39.891-54.251 74.414-54.251',
  ],
] as const;

/** Sparks around the badge: small hearts and dots in turn. */
const sparks = Array.from({ length: 12 }, (_, index) => {
  // Steps of 30 degrees from -75; y grows downwards, so index 0 sits just right of the top, near
  // (157, 19).
  const angle = ((index * 30 - 75) * Math.PI) / 180;
  const at: [number, number] = [128 + 113 * Math.cos(angle), 128 + 113 * Math.sin(angle)];
  // The turn is the spark's angle plus 90, so every heart stands upright as seen from the badge's
  // centre.
  return index % 2
    ? disc(at[0], at[1], 7)
    : piece('heart:fill', { scale: 0.12, at, rotate: index * 30 + 15 });
}).join('');

/** Icons that the family lacks, put together from its parts, in the 256 box. */
export const composed: Partial<Record<IconName, (string | Painted)[]>> = {
  addReactionIcon: [
    piece('smiley', { scale: 0.84, at: [108, 148] }) +
      piece('user-plus', { only: [0], at: [112, 40] }),
  ],
  doubleThumbsUpIcon: [
    piece('thumbs-up:fill', { scale: 0.55, at: [66, 158] }) +
      piece('thumbs-up:fill', { scale: 0.55, at: [192, 98] }),
  ],
  happiness1Icon: face(bow(128, 182, 76, -24)),
  happiness2Icon: face(bow(128, 172, 76, -10)),
  happiness3Icon: face(bar(128, 162, 100)),
  happiness4Icon: face(bow(128, 152, 84, 20)),
  happiness5Icon: face('M76 142H180A10 10 0 0 1 190 154A62 54 0 0 1 66 154A10 10 0 0 1 76 142Z'),
  homeIcon: [piece('house-simple') + piece('heart:fill', { scale: 0.38, at: [128, 142] })],
  chatIcon: [frontBubble, backBubble],
  lockedHeart: [
    piece('heart:fill') +
      'M128 92A22 22 0 0 1 140 132.5L146 164A6 6 0 0 1 140 171H116A6 6 0 0 1 110 164L116 132.5A22 22 0 0 1 128 92Z',
  ],
  privacyIcon: [piece('shield-check', { only: [0, 1] }), piece('shield-check', { only: [2] })],
  heartCameraIcon: [
    piece('camera:fill', { only: [0] }) + piece('heart:fill', { scale: 0.42, at: [128, 134] }),
  ],
  answeredBubble: [piece('chat-circle:fill') + piece('check', { scale: 0.58, at: [128, 126] })],
  completedCardIcon: [piece('cards') + piece('check-fat:fill', { scale: 0.4, at: [108, 146] })],
  infoWhiteIcon: [piece('info', { only: [1, 2] }), piece('info', { only: [0, 3] })],
  shareIcon: [{ d: piece('share-network'), fillRule: 'nonzero' }],
  unpairIcon: [piece('link-break', { only: [0, 1] }), piece('link-break', { only: [2, 3, 4, 5] })],
  streakIcon: [
    { d: piece('fire-simple:fill', { scale: 1.08 }), fill: '#BD2D80', fillRule: 'nonzero' },
    { d: piece('fire-simple:fill', { scale: 0.54, at: [128, 174] }), fill: '#FEE066' },
  ],
  saveProgressIcon: [
    { d: piece('cloud', { at: [124, 122] }), fill: DARK },
    {
      d: piece('heart:fill', { scale: 0.4, at: [148, 142] }),
      fill: '#857FF0',
      fillRule: 'nonzero',
    },
  ],
  longestStreakIcon: [
    {
      d: disc(104, 148, 12) + disc(152, 148, 12) + piece('fire-simple') + bow(128, 170, 40, 10, 16),
      fill: DARK,
    },
  ],
  partnerPairingIcon: [
    { d: piece('user-plus', { only: [1, 2] }), fill: DARK },
    { d: piece('heart:fill', { scale: 0.36, at: [214, 104] }), fill: '#EF7E7F' },
  ],
  challengeBadgeDecor: [
    { d: piece('seal:fill', { scale: 0.86 }), fill: '#FFF' },
    { d: piece('seal:fill', { scale: 0.78 }) + sparks, fillRule: 'nonzero' },
  ],
  googleIcon: GOOGLE.map(([fill, d]) => ({
    d: place(d, { scale: 0.82, at: [126, 125] }),
    fill,
  })),
  deleteAnniversaryIcon: [
    { d: piece('calendar-blank:regular'), fill: DARK },
    { d: place(bar(128, 128, 84, 16), { rotate: 45, at: [128, 148] }), fill: DARK },
    { d: place(bar(128, 128, 84, 16), { rotate: -45, at: [128, 148] }), fill: DARK },
  ],
  languageIcon: [
    ring(128, 128, 96),
    // The meridians.
    'M128 20A60 108 0 0 1 128 236A60 108 0 0 1 128 20ZM128 44A36 84 0 0 0 128 212A36 84 0 0 0 128 44Z',
    bar(128, 96, 184, 22),
    bar(128, 160, 184, 22),
  ],
  bulbIcon: [
    piece('lightbulb', { only: [1, 2] }),
    piece('lightbulb', { only: [0] }),
    piece('lightbulb', { only: [3] }),
  ],
  muteOff: [
    piece('speaker-high', { only: [0, 1, 2] }),
    piece('speaker-high', { only: [3] }),
    piece('speaker-high', { only: [4] }),
  ],
};
