import { dequal } from 'dequal/lite';
import { useCallback } from 'react';

import { getActiveExperiments } from '@/core/analytics';
import { CrmApi } from '@/core/api/CrmApi';
import { useApi } from '@/core/cache';
import { useSkipFirstRenderEffect } from '@/core/hooks';
import { useUserId } from '@/core/profile';
import { getItem, ItemKeys, setItem } from '@/core/settings';
import {
  DefaultExperimentsValues,
  type ExperimentFeatures,
  Experiments,
} from '@/services/experiments';

import { EXPERIMENTS_KEY } from './experimentsAnswer';
import { useCustomProperties } from './useCustomProperties';

/** From the flag of every experiment whose feature is on to its variant. */
const activeExperiments = (features: ExperimentFeatures): Record<string, string> =>
  Object.fromEntries(
    (Object.keys(Experiments) as (keyof ExperimentFeatures)[])
      .filter(feature => features[feature])
      .map(feature => Experiments[feature].split('/')),
  );

/** Tells the messaging side of the service, once for every change. */
function mirrorExperiments(userId: string, features: ExperimentFeatures) {
  if (!userId || dequal(features, getItem(ItemKeys.mirroredExperiments))) return;
  setItem(ItemKeys.mirroredExperiments, features);
  CrmApi.updateExperiments(activeExperiments(features));
}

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
