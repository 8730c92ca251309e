import { useCallback } from 'react';

import { getActiveExperiments } from '@/core/analytics';
import { useApi } from '@/core/cache';
import { useSkipFirstRenderEffect } from '@/core/hooks';
import { useUserId } from '@/core/profile';
import { DefaultExperimentsValues } from '@/services/experiments';

import { EXPERIMENTS_KEY } from './experimentsAnswer';
import { mirrorExperiments } from './mirrorExperiments';
import { useCustomProperties } from './useCustomProperties';

const HALF_AN_HOUR = 30 * 60 * 1000;

/** Which experiments are on for the user; those of the last run until the service has answered. */
export function useExperiments() {
  const userId = useUserId();
  const properties = useCustomProperties();
  const fetcher = useCallback(() => getActiveExperiments(userId, properties), [userId, properties]);

  const { data, loading, refresh } = useApi(EXPERIMENTS_KEY, fetcher, {
    swrOptions: {
      refreshInterval: HALF_AN_HOUR,
      onSuccess: experiments => mirrorExperiments(userId, experiments),
    },
  });
  useSkipFirstRenderEffect(() => refresh(), [fetcher]);

  return { experiments: data ?? DefaultExperimentsValues, loading };
}
