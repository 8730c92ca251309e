import { useCallback } from 'react';

import { getExperimentsVariants } from '@/core/analytics';

import type { CustomProperties } from './customProperties';
import { useCustomProperties } from './useCustomProperties';

/**
 * Fetches the variants of a user whom the service doesn't know yet. `crmExperiments` has every flag with its
 * variant, those included that turn nothing on.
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
