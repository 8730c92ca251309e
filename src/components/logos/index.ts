export { KindoraLogo } from './logos';
export { TwainedLogo } from './logos';
export { TextLogo } from './logos';
