import { buildSettings } from '@/lib/config';
import { crashReporting } from '@/services/crashReporting';

import { consoleLog } from './consoleLog';
import { DataDog } from './DataDog';
import { report } from './report';

/** Crash reporting always; monitoring where the build has its three keys. */
export const init = (): void => {
  crashReporting.start();
  const { DD_CLIENT_TOKEN, DD_RUM_APPLICATION_ID, DD_ENVIRONMENT } = buildSettings;
  if (!DD_CLIENT_TOKEN || !DD_RUM_APPLICATION_ID || !DD_ENVIRONMENT) return;
  DataDog.init({
    clientToken: DD_CLIENT_TOKEN,
    environment: DD_ENVIRONMENT,
    appId: DD_RUM_APPLICATION_ID,
  }).catch(() => undefined);
};

/** The error first, then where it happened. */
export const logError = (error: unknown, message?: string): void => report(error, message);

export const logNonFatal = (message: string): void => report(new Error(message), message, true);

interface AuthenticationError {
  code?: string;
  message: string;
}

/** Failures of the authentication service; being offline is none. */
export const logFirebaseError = (
  error: AuthenticationError | null | undefined,
  message?: string,
): void => {
  if (!error || error.code === 'auth/network-request-failed') return;
  report(new Error(error.message), message);
};

export const logWarn = (message: string, details?: unknown): void => {
  consoleLog('warn', message, details);
  crashReporting.leaveBreadcrumb(message);
  DataDog.logNonFatal(message);
};

export const logInfo = (message: string, details?: unknown): void => {
  consoleLog('info', message, details);
  crashReporting.report(message);
  DataDog.logNonFatal(message);
};

export const addBreadcrumb = (message: string, metadata?: object): void =>
  crashReporting.leaveBreadcrumb(message, metadata);

export const setUserId = async (userId: string): Promise<void> => {
  crashReporting.setUser(userId);
  DataDog.setUserId(userId);
};

export const removeUserId = (): void => {
  crashReporting.setUser();
  DataDog.logout();
};

export const setUserProperties = (properties: object): void => DataDog.setAttributes(properties);
