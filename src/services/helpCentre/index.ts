import type { HelpCentre } from './helpCentre';
import { localHelpCentre } from './localHelpCentre';

export type { HelpCentre } from './helpCentre';

export const helpCentreService: HelpCentre = localHelpCentre;
