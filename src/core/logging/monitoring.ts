import { API_URL, dev } from '@/lib/config';
import { monitoring, type MonitoringConfiguration } from '@/services/monitoring';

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

/** The monitoring service as the rest of the logging sees it. */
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
