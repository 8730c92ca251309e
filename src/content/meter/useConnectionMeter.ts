import { ConnectionMeterApi } from '@/core/api';
import { useApi, useApiMutate, useCachedApi } from '@/core/cache';
import { useOnce } from '@/core/hooks';
import { useFeatures } from '@/core/toggles';
import type { ConnectionMeterAnswer } from '@contract/connectionMeter';

export const METER_KEY = '/connectionMeter';

const emptyMeter: ConnectionMeterAnswer = {
  userConnectionMeter: { userId: '', score: 0 },
  partnerConnectionMeter: { userId: '', score: 0 },
};

async function fetchMeter() {
  const { data, error } = await ConnectionMeterApi.data();
  if (!data) throw new Error(`Error fetching connection meter data ${error ?? ''}`);
  return data;
}

/** How connected both partners have been lately. Without the feature nothing is asked, and both are at 0. */
export function useConnectionMeter() {
  const { hasConnectionMeter } = useFeatures();
  const connectionMeter = useApi(hasConnectionMeter ? METER_KEY : null, fetchMeter);
  return hasConnectionMeter
    ? connectionMeter
    : { ...connectionMeter, data: emptyMeter, loading: false };
}

/**
 * The cached scores of both meters, for the banners: these lie over the whole app, outside the feature
 * toggles. The fresh scores are fetched while the banner moves to them.
 */
export function useKnownMeter(): ConnectionMeterAnswer {
  const mutate = useApiMutate();
  useOnce(() => void mutate(METER_KEY));
  return useCachedApi<ConnectionMeterAnswer>(METER_KEY) ?? emptyMeter;
}
