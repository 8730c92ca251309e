import { recording } from '../recording';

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
export interface Monitoring {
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
