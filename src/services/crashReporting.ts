import { recording } from './recording';

/** Collects reports of errors, with the steps that led to them and the user who had them. */
export interface CrashReporting {
  start(): void;
  report(error: Error | string): void;
  leaveBreadcrumb(message: string, metadata?: object): void;
  /** Without an id, the reports have no user. */
  setUser(userId?: string): void;
  /** Names the visible screen for the reports that follow. */
  enterScreen(name: string): void;
}

export const crashReporting: CrashReporting = recording('crashReporting', {
  start() {},
  report() {},
  leaveBreadcrumb() {},
  setUser() {},
  enterScreen() {},
});
