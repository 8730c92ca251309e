import { dequal } from 'dequal/lite';
import { type ReactNode, useCallback, useEffect, useMemo, useRef } from 'react';

import { UserApi } from '@/core/api';
import { isAuthenticated } from '@/core/identity';
import { getItem, ItemKeys, onItemUpdate, setItem } from '@/core/settings';
import { onReconnect } from '@/services/network';

import { getCapabilities } from './capabilities';
import { type FeatureRecord, generateFeatures } from './features';
import { FeaturesContext } from './FeaturesContext';
import { useExperiments } from './useExperiments';

/** What the service didn't take is not remembered as sent, and goes out at the next occasion. */
async function reportFeatures(features: FeatureRecord) {
  if (!isAuthenticated()) return;
  if (dequal(features, getItem(ItemKeys.reportedFeatures))) return;
  const { error } = await UserApi.updateCapabilities(getCapabilities(features));
  if (!error) setItem(ItemKeys.reportedFeatures, features);
}

/** Keeps the service informed of what this client can do: at the start, at changes and reconnects. */
function useCapabilitySync(features: FeatureRecord) {
  const latest = useRef(features);
  const isReporting = useRef(false);

  const report = useCallback(async () => {
    if (isReporting.current) return;
    isReporting.current = true;
    let reported: FeatureRecord;
    do {
      reported = latest.current;
      await reportFeatures(reported);
    } while (reported !== latest.current);
    isReporting.current = false;
  }, []);

  useEffect(() => {
    latest.current = features;
    void report();
  }, [features, report]);
  useEffect(() => onReconnect(report), [report]);
  useEffect(() => onItemUpdate(ItemKeys.reportedFeatures, report), [report]);
}

export function FeaturesProvider({ children }: { children: ReactNode }) {
  const { experiments, loading } = useExperiments();
  const features = useMemo(() => generateFeatures(experiments), [experiments]);
  useCapabilitySync(features);

  const value = useMemo(() => ({ ...features, experimentsLoading: loading }), [features, loading]);
  return <FeaturesContext.Provider value={value}>{children}</FeaturesContext.Provider>;
}
