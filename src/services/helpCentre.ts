import { recording } from './recording';

/** Articles and the form that writes to the support team, drawn by the service itself. */
interface HelpCentre {
  start(settings: { appId?: string; url?: string; clientId?: string }): void;
  identifyAnonymously(user: { name: string; email?: string }): void;
  identifyByToken(token: string): void;
  setLocale(locale: string): void;
  show(options: { withContact: boolean }): void;
}

export const helpCentreService: HelpCentre = recording('helpCentre', {
  start() {},
  identifyAnonymously() {},
  identifyByToken() {},
  setLocale() {},
  show() {},
});
