import { recording } from '../recording';

/** Keeps what users do, event by event, to learn from it. It uploads in its own time. */
export interface ProductAnalytics {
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
