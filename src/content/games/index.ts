export { useCoupleGame } from './useCoupleGame';
