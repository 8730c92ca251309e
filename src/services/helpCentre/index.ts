import { type HelpCentre, localHelpCentre } from './localHelpCentre';

export type { HelpCentre } from './localHelpCentre';

export const helpCentreService: HelpCentre = localHelpCentre;
