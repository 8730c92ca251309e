import { recording } from '../recording';
import type { CrashReporting } from './crashReporting';

const localCrashReporting: CrashReporting = recording('crashReporting', {
  start() {},
  report() {},
  leaveBreadcrumb() {},
  setUser() {},
});

export const crashReporting: CrashReporting = localCrashReporting;
