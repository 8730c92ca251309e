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

/**
 * Stores logs and records user sessions. All calls are ignored until `start` was called. Names such as `DataDog` refer
 * to it.
 */
export interface Monitoring {
  start(configuration: MonitoringConfiguration): Promise<void>;
  setUser(user: { id?: string }): void;
  setAttributes(attributes: object): void;
  log(level: 'info' | 'error', message: string, context?: object): void;
  /** Takes the ref of the navigation container and tracks each route as a view. */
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
  /** To be sent with the request, so that the service's own monitoring can tell which session it belongs to. */
  headers?: Record<string, string>;
  stop(outcome: { status?: number; contentType?: string }): void;
}

/** Measures the duration and the outcome of requests. */
export interface PerformanceMetrics {
  /** The path must be a template such as `/profile/code/{code}`, as the service stores it. */
  startHttpMetric(path: string, method: string): HttpMetric;
}

export const performanceMetrics: PerformanceMetrics = recording('performanceMetrics', {
  startHttpMetric: () => recording('performanceMetrics', { stop() {} }),
});
