import { localPerformanceMetrics } from './localPerformanceMetrics';
import type { PerformanceMetrics } from './performanceMetrics';

export type { HttpMetric, PerformanceMetrics } from './performanceMetrics';

export const performanceMetrics: PerformanceMetrics = localPerformanceMetrics;
