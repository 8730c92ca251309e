import { useSettings } from '@/core/settings';

import { type FeatureOverrides, DefaultFeatureToggleValues } from './features';
import { useExperiments } from './useExperiments';

/** The experiments as they are, without overrides. */
export const useDebugExperiments = () => useExperiments().experiments;

/** The toggles and experiments as the debug tools list them, and what switches them on this device. */
export function useDebugFeatureToggleOverrides() {
  const { settings, saveSettings } = useSettings();
  const { featureToggleOverrides } = settings;
  const experiments = useDebugExperiments();
  return {
    features: { ...DefaultFeatureToggleValues, ...experiments, ...featureToggleOverrides },
    override: (feature: keyof FeatureOverrides, value: unknown) =>
      saveSettings({
        featureToggleOverrides: { ...featureToggleOverrides, [feature]: Boolean(value) },
      }),
    reset: () => saveSettings({ featureToggleOverrides: {} }),
  };
}
