import { localPerformanceMetrics, type PerformanceMetrics } from './localPerformanceMetrics';

export type { HttpMetric, PerformanceMetrics } from './localPerformanceMetrics';

export const performanceMetrics: PerformanceMetrics = localPerformanceMetrics;
