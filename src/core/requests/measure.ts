import { isAxiosError, type AxiosResponse } from 'axios';

import { dev } from '@/lib/config';
import { performanceMetrics, type HttpMetric } from '@/services/monitoring';

/** Measuring must never be the reason for a request to fail. */
function quietly<T>(step: () => T): T | undefined {
  try {
    return step();
  } catch {
    return undefined;
  }
}

const stop = (metric: HttpMetric | undefined, response: AxiosResponse | undefined) =>
  quietly(() =>
    metric?.stop({
      status: response?.status,
      contentType: response?.headers['content-type']?.toString(),
    }),
  );

/** Measures one try of a request in release builds, under a path without ids. */
export async function measure<T>(
  path: string,
  method: string,
  send: () => Promise<AxiosResponse<T>>,
): Promise<AxiosResponse<T>> {
  if (dev()) return send();
  const metric = quietly(() => performanceMetrics.startHttpMetric(path, method));
  try {
    const response = await send();
    stop(metric, response);
    return response;
  } catch (failure) {
    stop(metric, isAxiosError(failure) ? failure.response : undefined);
    throw failure;
  }
}
