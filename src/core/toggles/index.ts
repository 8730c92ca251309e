export { toCoupleIdFromUserIds } from '@/core/profile';
export { DefaultCapabilities, getCapabilities } from './capabilities';
export {
  generateFeatures,
  getComputedFeatures,
  type FeatureRecord,
  type Features,
} from './features';
export { FeaturesContext, useFeatures } from './FeaturesContext';
export { FeaturesOverridesProvider as DebugProviders } from './FeaturesOverridesProvider';
export { FeaturesProvider } from './FeaturesProvider';
export { DefaultFeatureToggleValues } from './featureToggles';
export { useCustomProperties, type CustomProperties } from './useCustomProperties';
export { useDebugExperiments, useDebugFeatureToggleOverrides } from './useDebugFeatures';
export { useExperiments } from './useExperiments';
export { useFetchExperimentVariants } from './useFetchExperimentVariants';
