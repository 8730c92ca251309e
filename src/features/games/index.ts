export { CoupleGameCard, type CoupleGameCardProps } from './CoupleGameCard';
export { CoupleGameTitle } from './CoupleGameTitle';
