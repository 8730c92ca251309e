import { recording } from '../recording';

/** Counts screens and users. What isn't waited for is sent in the service's own time. */
export interface UsageAnalytics {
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
