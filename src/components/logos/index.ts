export { KindoraLogo, TwainedLogo, TextLogo } from './logos';
