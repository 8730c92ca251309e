import { modalMotion } from './modalMotion';
import type { ModalAnimation } from './modalMotion';

const still = { opacity: 1, x: 0, y: 0 };

describe('modalMotion', () => {
  it.each<[ModalAnimation, number, object]>([
    ['fadeIn', 0.25, { ...still, opacity: 0.25 }],
    ['slideInUp', 0, { ...still, y: 800 }],
    ['slideInUp', 0.75, { ...still, y: 200 }],
    ['slideOutDown', 0, { ...still, y: 800 }],
    ['slideInRight', 0.5, { ...still, x: 200 }],
    ['bounceOutDown', 0.7, { ...still, y: -20 }],
    ['bounceOutDown', 0, { ...still, y: 800 }],
  ])('%s at %d', (animation, shown, expected) => {
    const motion = modalMotion(animation, shown, 400, 800);
    expect(motion).toEqual({
      opacity: motion.opacity,
      x: expect.closeTo((expected as typeof motion).x),
      y: expect.closeTo((expected as typeof motion).y),
    });
    expect(motion.opacity).toBe((expected as typeof motion).opacity);
  });

  it.each<ModalAnimation>(['fadeIn', 'slideInUp', 'slideInRight', 'bounceOutDown'])(
    '%s ends in place',
    animation =>
      expect(modalMotion(animation, 1, 400, 800)).toEqual({
        opacity: 1,
        x: 0,
        y: expect.closeTo(0),
      }),
  );
});
