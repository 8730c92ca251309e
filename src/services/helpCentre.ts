import { isSteerable } from '@/lib/config';

import { recording } from './recording';

/**
 * The help centre with articles and a contact form. The service shows its own screens. Names such as
 * `useZendesk` refer to it.
 */
export interface HelpCentre {
  isAvailable(): boolean;
  start(settings: { appId?: string; url?: string; clientId?: string }): void;
  identifyAnonymously(user: { name: string; email?: string }): void;
  identifyByToken(token: string): void;
  setLocale(locale: string): void;
  show(options: { withContact: boolean }): void;
}

export const helpCentreService: HelpCentre = recording('helpCentre', {
  isAvailable: () => isSteerable,
  start() {},
  identifyAnonymously() {},
  identifyByToken() {},
  setLocale() {},
  show() {},
});
