import type { ComponentType } from 'react';

import { recording } from '../recording';

/** Collects reports of errors, with the steps that led to them and the user who had them. */
export interface CrashReporting {
  start(): void;
  report(error: Error | string): void;
  leaveBreadcrumb(message: string, metadata?: object): void;
  /** Without an id, the reports have no user. */
  setUser(userId?: string): void;
  /** Offered by a service that follows the navigation by itself. */
  wrapNavigationContainer?<Props>(container: ComponentType<Props>): ComponentType<Props>;
}

const localCrashReporting: CrashReporting = recording('crashReporting', {
  start() {},
  report() {},
  leaveBreadcrumb() {},
  setUser() {},
});

export const crashReporting: CrashReporting = localCrashReporting;
