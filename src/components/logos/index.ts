export { KindoraLogo } from './KindoraLogo';
export { TwainedLogo } from './TwainedLogo';
export { TextLogo } from './TextLogo';
