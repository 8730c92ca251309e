export { toCoupleIdFromUserIds } from '@/core/profile';
export {
  DefaultCapabilities,
  getCapabilities,
  generateFeatures,
  getComputedFeatures,
  type FeatureOverrides,
  type Features,
  DefaultFeatureToggleValues,
} from './features';
export { type CustomProperties, useCustomProperties } from './customProperties';
export { prefetchExperiments, useExperiments, useFetchExperimentVariants } from './useExperiments';
export {
  FeaturesContext,
  useFeatures,
  FeaturesOverridesProvider as DebugProviders,
  FeaturesProvider,
} from './FeaturesProvider';
export { useDebugExperiments, useDebugFeatureToggleOverrides } from './useDebugFeatures';
