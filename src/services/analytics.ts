import { isSteerable } from '@/lib/config';

import { recording } from './recording';

/**
 * Product analytics: records the user's actions as events, which are uploaded in batches. Names such as
 * `AMPLITUDE_KEY` refer to it.
 */
export interface ProductAnalytics {
  start(settings: { apiKey: string; serverUrl?: string }): Promise<void>;
  /** Null forgets the user. */
  setUserId(userId: string | null): void;
  setUserProperties(properties: object): Promise<void>;
  setUserPropertyList(name: string, values: readonly string[]): void;
  clearUserProperties(): void;
  /** The events that follow belong to a new anonymous device. */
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

/** Usage analytics: counts screens and users. Calls without a promise are sent in the background. */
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
  getAppInstanceId: async () => (isSteerable ? 'local-app-instance' : null),
});
