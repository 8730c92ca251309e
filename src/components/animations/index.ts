export { Animations } from './animations';
