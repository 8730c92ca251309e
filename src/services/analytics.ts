import { recording } from './recording';

/** Keeps what users do, event by event, to learn from it. It uploads in its own time. */
interface ProductAnalytics {
  start(settings: { apiKey: string; serverUrl?: string }): Promise<void>;
  /** Null forgets the user. */
  setUserId(userId: string | null): void;
  setUserProperties(properties: object): Promise<void>;
  setUserPropertyList(name: string, values: readonly string[]): void;
  clearUserProperties(): void;
  /** What follows belongs to a new anonymous device. */
  regenerateDeviceId(): void;
  logEvent(name: string, properties: object): void;
  uploadEvents(): Promise<void>;
}

export const productAnalytics: ProductAnalytics = recording('productAnalytics', {
  async start() {},
  setUserId() {},
  async setUserProperties() {},
  setUserPropertyList() {},
  clearUserProperties() {},
  regenerateDeviceId() {},
  logEvent() {},
  async uploadEvents() {},
});

/** Counts screens and users. What isn't waited for is sent in the service's own time. */
interface UsageAnalytics {
  setCollectionEnabled(isEnabled: boolean): Promise<void>;
  /** Null forgets the user. */
  setUserId(userId: string | null): void;
  setUserProperties(properties: Record<string, string>): Promise<void>;
  logScreenView(parameters: { screen_name: string }): void;
  resetData(): void;
  getAppInstanceId(): Promise<string | null>;
}

export const usageAnalytics: UsageAnalytics = recording('usageAnalytics', {
  async setCollectionEnabled() {},
  setUserId() {},
  async setUserProperties() {},
  logScreenView() {},
  resetData() {},
  getAppInstanceId: async () => 'local-app-instance',
});
