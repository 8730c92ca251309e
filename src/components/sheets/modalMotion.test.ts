import { modalMotion } from './modalMotion';
import type { ModalAnimation } from './modalMotion';

describe('modalMotion', () => {
  test.each<[ModalAnimation, shown: number, opacity: number, x: number, y: number]>([
    ['fadeIn', 0.25, 0.25, 0, 0],
    ['fadeIn', 1, 1, 0, 0],
    ['slideInUp', 0, 1, 0, 800],
    ['slideInUp', 0.75, 1, 0, 200],
    ['slideOutDown', 1, 1, 0, 0],
    ['slideInRight', 0.5, 1, 200, 0],
    ['bounceOutDown', 1, 1, 0, 0],
    ['bounceOutDown', 0.7, 1, 0, -20],
    ['bounceOutDown', 0, 1, 0, 800],
  ])('%s at %d', (animation, shown, opacity, x, y) => {
    const motion = modalMotion(animation, shown, 400, 800);
    expect([motion.opacity, motion.x, motion.y]).toEqual([opacity, x, expect.closeTo(y)]);
  });
});
