import type { CrashReporting } from './crashReporting';
import { localCrashReporting } from './localCrashReporting';

export const crashReporting: CrashReporting = localCrashReporting;
