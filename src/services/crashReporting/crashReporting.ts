import type { ComponentType } from 'react';

/** Keeps reports of errors that the app caught, what led to them, and whom they met. */
export interface CrashReporting {
  start(): void;
  report(error: Error | string): void;
  leaveBreadcrumb(message: string, metadata?: object): void;
  /** Nobody, when left out. */
  setUser(userId?: string): void;
  /** Offered by a service that follows the navigation by itself. */
  wrapNavigationContainer?<Props>(container: ComponentType<Props>): ComponentType<Props>;
}
