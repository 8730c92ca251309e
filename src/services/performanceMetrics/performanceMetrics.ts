export type HttpMetric = {
  stop(outcome: { status?: number; contentType?: string }): void;
};

/** Measures how requests do in the field: how long they take and how they end. */
export type PerformanceMetrics = {
  startHttpMetric(path: string, method: string): HttpMetric;
};
