import type { PerformanceMetrics } from './performanceMetrics';

export type MeasuredRequest = {
  path: string;
  method: string;
  status?: number;
  contentType?: string;
  state: 'made' | 'started' | 'stopped';
};

const KEPT = 100;
const requests: MeasuredRequest[] = [];

/** The requests measured last, oldest first. */
export const measuredRequests = (): readonly MeasuredRequest[] => requests;

export const localPerformanceMetrics: PerformanceMetrics = {
  httpMetric(path, method) {
    const request: MeasuredRequest = { path, method, state: 'made' };
    requests.push(request);
    requests.splice(0, requests.length - KEPT);
    return {
      start: () => void (request.state = 'started'),
      stop: outcome => void Object.assign(request, outcome, { state: 'stopped' }),
    };
  },
};
