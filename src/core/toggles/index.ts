export { toCoupleIdFromUserIds } from '@/core/profile';
export { DefaultCapabilities, getCapabilities } from './capabilities';
export type { CustomProperties } from './customProperties';
export { askForExperiments, useExperiments } from './useExperiments';
export {
  generateFeatures,
  getComputedFeatures,
  type FeatureOverrides,
  type Features,
} from './features';
export { FeaturesContext, useFeatures } from './FeaturesContext';
export { FeaturesOverridesProvider as DebugProviders, FeaturesProvider } from './FeaturesProvider';
export { DefaultFeatureToggleValues } from './featureToggles';
export { useCustomProperties } from './useCustomProperties';
export { useDebugExperiments, useDebugFeatureToggleOverrides } from './useDebugFeatures';
export { useFetchExperimentVariants } from './useFetchExperimentVariants';
