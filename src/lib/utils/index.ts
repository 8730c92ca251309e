export { roundToDecimal } from './numbers';
