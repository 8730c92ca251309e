import { recording } from './recording';

export interface MonitoringConfiguration {
  clientToken: string;
  environment: string;
  applicationId: string;
  trackInteractions: boolean;
  trackResources: boolean;
  trackErrors: boolean;
  nativeCrashReportEnabled?: boolean;
  serviceName?: string;
  /** Per cent of the sessions. */
  sessionSamplingRate?: number;
  firstPartyHosts?: string[];
}

/** Keeps levelled logs and follows real sessions. Without `start` every call has no effect there. */
interface Monitoring {
  start(configuration: MonitoringConfiguration): Promise<void>;
  setUser(user: { id?: string }): void;
  setAttributes(attributes: object): void;
  log(level: 'info' | 'error', message: string, context?: object): void;
  /** Takes the reference of the navigation container; every route it shows is a view. */
  trackViews(navigation: unknown): void;
}

export const monitoring: Monitoring = recording('monitoring', {
  async start() {},
  setUser() {},
  setAttributes() {},
  log() {},
  trackViews() {},
});

export interface HttpMetric {
  stop(outcome: { status?: number; contentType?: string }): void;
}

/** Measures how requests do in the field: how long they take and how they end. */
interface PerformanceMetrics {
  startHttpMetric(path: string, method: string): HttpMetric;
}

export const performanceMetrics: PerformanceMetrics = recording('performanceMetrics', {
  startHttpMetric: () => recording('performanceMetrics', { stop() {} }),
});
