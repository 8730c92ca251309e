export type ModalAnimation =
  'fadeIn' | 'fadeOut' | 'slideInUp' | 'slideOutDown' | 'slideInRight' | 'bounceOutDown';

export interface Motion {
  opacity: number;
  x: number;
  y: number;
}

/** It moves up a little before it moves down. */
const BOUNCE = 20;
const BOUNCE_END = 0.3;

/** The position of a dialog in a window of the given size. `shown` runs from 0 (hidden) to 1 (in place). */
export function modalMotion(
  animation: ModalAnimation,
  shown: number,
  width: number,
  height: number,
): Motion {
  'worklet';
  const gone = 1 - shown;
  switch (animation) {
    case 'fadeIn':
    case 'fadeOut':
      return { opacity: shown, x: 0, y: 0 };
    case 'slideInRight':
      return { opacity: 1, x: width * gone, y: 0 };
    case 'bounceOutDown': {
      if (gone <= BOUNCE_END) return { opacity: 1, x: 0, y: -BOUNCE * (gone / BOUNCE_END) };
      const fall = (gone - BOUNCE_END) / (1 - BOUNCE_END);
      return { opacity: 1, x: 0, y: -BOUNCE + (height + BOUNCE) * fall };
    }
    default:
      return { opacity: 1, x: 0, y: height * gone };
  }
}
