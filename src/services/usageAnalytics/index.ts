import { localUsageAnalytics } from './localUsageAnalytics';
import type { UsageAnalytics } from './usageAnalytics';

export type { UsageAnalytics } from './usageAnalytics';

export const usageAnalytics: UsageAnalytics = localUsageAnalytics;
