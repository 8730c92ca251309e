import { buildSettings, STREAM, API_URL, dev } from '@/lib/config';
import { crashReporting } from '@/services/crashReporting';
import { monitoring, type MonitoringConfiguration } from '@/services/monitoring';

const chatAddress = STREAM.BASE_URL;

/** How long the chat client waits for a reply. An unusual number, so that its timeouts can be told from others. */
export const CHAT_TIMEOUT_MS = 9876;

/** Noise that the chat client and its offline store make while they are starting or offline. */
const fragments = [
  'Both secret and user tokens are not set',
  ...(chatAddress ? [`${chatAddress}/sync`, `${chatAddress}/hi`] : []),
  'SQL execution error: no such table: userSyncStatus',
  `timeout of ${CHAT_TIMEOUT_MS}ms exceeded`,
  'initial WS connection could not be established',
];

const isKnownNoise = (text: string | undefined): boolean =>
  text !== undefined && fragments.some(fragment => text.includes(fragment));

const messageOf = (error: unknown): string | undefined => {
  const message = (error as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' ? message : undefined;
};

const ownText = (error: unknown): string | undefined =>
  typeof error === 'string' ? error : error instanceof Error ? error.message : undefined;

/** Sends an error to both services, unless it is one of the expected ones. */
const report = (error: unknown, message?: string, isNonFatal = false): void => {
  const text = message || messageOf(error);
  const errorMessage = ownText(error);
  if (isKnownNoise(errorMessage) || isKnownNoise(text)) return;

  consoleLog(isNonFatal ? 'log' : 'error', text, error);

  if (error instanceof Error || typeof error === 'string') crashReporting.report(error);
  else if (text) crashReporting.report(text);

  const log = isNonFatal ? DataDog.logNonFatal : DataDog.logError;
  log(text || 'Empty error message', { errorMessage });
};

/** Always starts crash reporting. Monitoring is started only in builds that have its three keys. */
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

/** The error comes first, then the place where it happened. */
export const logError = (error: unknown, message?: string): void => report(error, message);

export const logNonFatal = (message: string): void => report(new Error(message), message, true);

interface AuthenticationError {
  code?: string;
  message: string;
}

/** Logs failures of the authentication service, except for being offline. */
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

const firstPartyHosts = () => {
  try {
    return API_URL ? [new URL(API_URL).host] : [];
  } catch {
    return [];
  }
};

export const configureDatadog = (configuration: MonitoringConfiguration): MonitoringConfiguration =>
  Object.assign(configuration, {
    nativeCrashReportEnabled: true,
    serviceName: 'com.twained.app',
    sessionSamplingRate: 10,
    firstPartyHosts: firstPartyHosts(),
  });

interface Keys {
  clientToken: string;
  environment: string;
  appId: string;
}

/** The monitoring service, as used by the rest of this file. */
export const DataDog = {
  init: ({ clientToken, environment, appId }: Keys): Promise<void> =>
    monitoring.start(
      configureDatadog({
        clientToken,
        environment,
        applicationId: appId,
        trackInteractions: !dev(),
        trackResources: !dev(),
        trackErrors: !dev(),
      }),
    ),
  setUserId: (id: string): void => monitoring.setUser({ id }),
  setAttributes: (attributes: object): void => monitoring.setAttributes(attributes),
  logError: (message: string, context: object): void => monitoring.log('error', message, context),
  logNonFatal: (message: string, context?: object): void =>
    monitoring.log('info', message, context),
  logout: (): void => monitoring.setUser({}),
  trackViews: (navigation: unknown): void => monitoring.trackViews(navigation),
};

export const consoleLog = (
  level: 'error' | 'warn' | 'info' | 'log',
  ...entries: unknown[]
): void => {
  // eslint-disable-next-line no-console -- the one place that writes to the developer's console
  if (dev()) console[level](...entries);
};
