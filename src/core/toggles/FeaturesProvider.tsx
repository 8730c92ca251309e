import { useMemo, type ReactNode } from 'react';

import { generateFeatures } from './features';
import { FeaturesContext } from './FeaturesContext';
import { useCapabilitySync } from './useCapabilitySync';
import { useExperiments } from './useExperiments';

export function FeaturesProvider({ children }: { children: ReactNode }) {
  const { experiments, loading } = useExperiments();
  const features = useMemo(() => generateFeatures(experiments), [experiments]);
  useCapabilitySync(features);

  const value = useMemo(() => ({ ...features, experimentsLoading: loading }), [features, loading]);
  return <FeaturesContext.Provider value={value}>{children}</FeaturesContext.Provider>;
}
