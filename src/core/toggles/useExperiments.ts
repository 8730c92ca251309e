import { dequal } from 'dequal/lite';
import { useCallback } from 'react';

import { getActiveExperiments, getExperimentsVariants } from '@/core/analytics';
import { CrmApi } from '@/core/api';
import { prefetch, useApi } from '@/core/cache';
import { useSkipFirstRenderEffect } from '@/core/hooks';
import { overrideCreated, useUserId } from '@/core/profile';
import { getItem, ItemKeys, loadSettings, setItem } from '@/core/settings';
import { store } from '@/core/store';
import {
  DefaultExperimentsValues,
  Experiments,
  type ExperimentFeatures,
} from '@/services/experiments';

import { toCustomProperties, useCustomProperties, type CustomProperties } from './customProperties';

/** The cache key for the experiment service's reply. */
const EXPERIMENTS_KEY = 'amplitude-experiments';

/** Requests the experiments while the app starts, so that the first screen may already know them. */
export function prefetchExperiments() {
  const { profile: stored } = store.getState();
  // The debug tools can make the user older or younger.
  const created = overrideCreated(loadSettings(), new Date()) ?? stored.created;
  const profile = { ...stored, created };
  return prefetch({
    key: EXPERIMENTS_KEY,
    fetcher: () => getActiveExperiments(profile.userId, toCustomProperties(profile)),
  });
}

/** The variant by flag, for every experiment whose feature is on. */
const activeExperiments = (features: ExperimentFeatures): Record<string, string> =>
  Object.fromEntries(
    (Object.keys(Experiments) as (keyof ExperimentFeatures)[])
      .filter(feature => features[feature])
      .map(feature => Experiments[feature].split('/')),
  );

/** Sends each change of the experiments to the messaging part of the service. */
function mirrorExperiments(userId: string, features: ExperimentFeatures) {
  if (!userId || dequal(features, getItem(ItemKeys.mirroredExperiments))) return;
  setItem(ItemKeys.mirroredExperiments, features);
  CrmApi.updateExperiments(activeExperiments(features));
}

const HALF_AN_HOUR = 30 * 60 * 1000;

/** Which experiments are on for the user; those of the last run until the service has replied. */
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

  const last = () => getItem<ExperimentFeatures>(ItemKeys.mirroredExperiments);
  return { experiments: data ?? last() ?? DefaultExperimentsValues, loading };
}

/**
 * Fetches the variants for a user whom the service doesn't know yet. `crmExperiments` has the variants of all
 * flags, even if they don't switch a feature on.
 */
export function useFetchExperimentVariants() {
  const properties = useCustomProperties();
  return useCallback(
    async (userId: string, extraProperties: Partial<CustomProperties> = {}) => {
      const variants = await getExperimentsVariants(userId, { ...properties, ...extraProperties });
      const crmExperiments = Object.fromEntries(
        Object.entries(variants).map(([flag, variant]) => [flag, variant?.value ?? '']),
      );
      return { variants, crmExperiments };
    },
    [properties],
  );
}
