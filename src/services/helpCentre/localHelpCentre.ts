import { recording } from '../recording';
import type { HelpCentre } from './helpCentre';

export const localHelpCentre: HelpCentre = recording('helpCentre', {
  start() {},
  identifyAnonymously() {},
  identifyByToken() {},
  setLocale() {},
  show() {},
});
