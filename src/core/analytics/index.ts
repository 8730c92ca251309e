export {
  analytics,
  type Analytics,
  followEvents,
  useAnalytics,
  useTrackClose,
  useTrackOnVisible,
  useTrackOpen,
  useTrackOpenOnData,
  useTrackScreenView,
} from './Analytics';
export {
  getActiveExperiments,
  getExperimentsVariants,
  mapVariantsToFeatures,
} from './experimentVariants';
export { usageAnalytics } from './usageAnalytics';
