export type { CrashReporting } from './crashReporting';
export { ErrorBoundary } from './ErrorBoundary';
export { crashReporting } from './crashReporting';
