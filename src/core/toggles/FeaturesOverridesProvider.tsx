import { useMemo, type ReactNode } from 'react';

import { useSettings } from '@/core/settings';

import { getComputedFeatures } from './features';
import { FeaturesContext, useFeatures } from './FeaturesContext';

/** Lays the overrides of the debug tools over the features, for the screens alone. */
export function FeaturesOverridesProvider({ children }: { children: ReactNode }) {
  const features = useFeatures();
  const { featureToggleOverrides } = useSettings().settings;

  const overridden = useMemo(() => {
    const switches = { ...features, ...featureToggleOverrides };
    return { ...switches, ...getComputedFeatures(switches) };
  }, [features, featureToggleOverrides]);
  return <FeaturesContext.Provider value={overridden}>{children}</FeaturesContext.Provider>;
}
