import { recording } from '../recording';
import type { CrashReporting } from './crashReporting';

export const localCrashReporting: CrashReporting = recording('crashReporting', {
  start() {},
  report() {},
  leaveBreadcrumb() {},
  setUser() {},
});
