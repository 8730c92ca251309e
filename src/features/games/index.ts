export { CoupleGameCard, type CoupleGameCardProps } from './CoupleGameCard';
export { CoupleGameScreen as CoupleGame } from './play/CoupleGameScreen';
export { CoupleGameResultsHeader } from './results/CoupleGameResultsHeader';
