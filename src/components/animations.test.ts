import { Animations } from './animations';

type Name = keyof typeof Animations;

/** Width to height and number of frames, as the screens that play them count on. */
const frames: [Name, ratio: number, frames: number][] = [
  ['halves', 413 / 354, 430],
  ['hearts', 375 / 667, 100],
  ['locked', 1, 70],
  ['splash', 0.6, 60],
  ['streakFire', 1, 40],
  ['packComplete', 1, 70],
  ['confetti', 375 / 667, 100],
  ['drumRoll', 1, 40],
  ['challengeProgress', 1, 180],
  ['challengeComplete', 1, 60],
  ['challengeReward', 1, 60],
  ['nudge', 1.25, 60],
  ['profileCompletion', 1, 120],
  ['onboardingConversation', 0.75, 60],
];

test('the table contains every animation', () => {
  expect(frames.map(([name]) => name)).toEqual(Object.keys(Animations));
});

test.each(frames)(
  '%s has the aspect ratio and length that its screen needs',
  (name, ratio, least) => {
    const { w, h, fr, ip, op, layers } = Animations[name]();
    expect(w / h).toBeCloseTo(ratio, 2);
    expect([fr, ip]).toEqual([60, 0]);
    expect(op).toBeGreaterThanOrEqual(least);
    // Only shapes and the layers that carry them: phones and browsers draw these alike.
    expect((layers as { ty: number }[]).filter(({ ty }) => ty !== 3 && ty !== 4)).toEqual([]);
  },
);
