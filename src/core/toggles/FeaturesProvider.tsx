import { dequal } from 'dequal/lite';
import {
  createContext,
  useContext,
  type ReactNode,
  useCallback,
  useEffect,
  useMemo,
  useRef,
} from 'react';

import { UserApi } from '@/core/api';
import { isAuthenticated } from '@/core/identity';
import { getItem, ItemKeys, onItemUpdate, setItem, useSettings } from '@/core/settings';
import { onReconnect } from '@/services/network';

import {
  type Features,
  getCapabilities,
  type FeatureRecord,
  generateFeatures,
  getComputedFeatures,
} from './features';
import { useExperiments } from './useExperiments';

export const FeaturesContext = createContext<Features | undefined>(undefined);

/** Which optional behaviours are on. */
export function useFeatures(): Features {
  const features = useContext(FeaturesContext);
  if (!features) throw new Error('requires a FeaturesContext.Provider');
  return features;
}

/** Applies the debug tools' overrides to the features, but only for the screens. */
export function FeaturesOverridesProvider({ children }: { children: ReactNode }) {
  const features = useFeatures();
  const { featureToggleOverrides } = useSettings().settings;

  const overridden = useMemo(() => {
    const switches = { ...features, ...featureToggleOverrides };
    return { ...switches, ...getComputedFeatures(switches) };
  }, [features, featureToggleOverrides]);
  return <FeaturesContext.Provider value={overridden}>{children}</FeaturesContext.Provider>;
}

/** If the service doesn't accept the features, they aren't stored as sent and are sent again next time. */
async function reportFeatures(features: FeatureRecord) {
  if (!isAuthenticated()) return;
  if (dequal(features, getItem(ItemKeys.reportedFeatures))) return;
  const { error } = await UserApi.updateCapabilities(getCapabilities(features));
  if (!error) setItem(ItemKeys.reportedFeatures, features);
}

/** Sends the supported features to the service at the start, after changes and after reconnecting. */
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
  // They are deleted when another user signs in. Other changes don't matter: two tabs with different versions of
  // the app would replace each other's features for ever.
  useEffect(
    () =>
      onItemUpdate(ItemKeys.reportedFeatures, reported => {
        if (!reported) void report();
      }),
    [report],
  );
}

export function FeaturesProvider({ children }: { children: ReactNode }) {
  const { experiments, loading } = useExperiments();
  const features = useMemo(() => generateFeatures(experiments), [experiments]);
  useCapabilitySync(features);

  const value = useMemo(() => ({ ...features, experimentsLoading: loading }), [features, loading]);
  return <FeaturesContext.Provider value={value}>{children}</FeaturesContext.Provider>;
}
