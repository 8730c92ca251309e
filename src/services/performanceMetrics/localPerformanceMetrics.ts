import { recording } from '../recording';
import type { PerformanceMetrics } from './performanceMetrics';

export const localPerformanceMetrics: PerformanceMetrics = recording('performanceMetrics', {
  startHttpMetric: () => recording('performanceMetrics', { stop() {} }),
});
