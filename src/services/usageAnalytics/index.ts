import { localUsageAnalytics, type UsageAnalytics } from './localUsageAnalytics';

export type { UsageAnalytics } from './localUsageAnalytics';

export const usageAnalytics: UsageAnalytics = localUsageAnalytics;
