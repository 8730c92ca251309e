import { recording } from '../recording';

export interface HttpMetric {
  stop(outcome: { status?: number; contentType?: string }): void;
}

/** Measures how requests do in the field: how long they take and how they end. */
export interface PerformanceMetrics {
  startHttpMetric(path: string, method: string): HttpMetric;
}

export const performanceMetrics: PerformanceMetrics = recording('performanceMetrics', {
  startHttpMetric: () => recording('performanceMetrics', { stop() {} }),
});
