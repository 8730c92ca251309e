import { recording } from '../recording';
import type { UsageAnalytics } from './usageAnalytics';

export const localUsageAnalytics: UsageAnalytics = recording('usageAnalytics', {
  async setCollectionEnabled() {},
  setUserId() {},
  async setUserProperties() {},
  logScreenView() {},
  resetData() {},
  getAppInstanceId: async () => 'local-app-instance',
});
