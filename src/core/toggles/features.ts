import type { ExperimentFeatures } from '@/services/experiments';

import { DefaultFeatureToggleValues, type FeatureToggles } from './featureToggles';

type Switches = FeatureToggles & ExperimentFeatures;

interface ComputedFeatures {
  hasChallenges: boolean;
  hasConnectionMeter: boolean;
  hasWelcomeBundle: boolean;
}

export type FeatureRecord = Switches & ComputedFeatures;

/** What can be switched on this device, by the debug tools and by tests. */
export type FeatureOverrides = Partial<Record<keyof Switches, boolean>>;

export type Features = FeatureRecord & {
  /** Nothing is known of the user's experiments yet. */
  experimentsLoading: boolean;
};

export const getComputedFeatures = (switches: Switches): ComputedFeatures => ({
  hasChallenges: !switches.isConnectionMeterUntwained && !switches.isConnectionMeterTreatment,
  hasConnectionMeter: Boolean(switches.isConnectionMeterTreatment),
  hasWelcomeBundle: Boolean(switches.isWelcomeBundleTreatment),
});

/** An experiment replaces the toggle of the same name. */
export function generateFeatures(experiments: ExperimentFeatures): FeatureRecord {
  const switches = { ...DefaultFeatureToggleValues, ...experiments };
  return { ...switches, ...getComputedFeatures(switches) };
}
