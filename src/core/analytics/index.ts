export { analytics, type Analytics } from './Analytics';
export { followEvents } from './eventFollowers';
export {
  getActiveExperiments,
  getExperimentsVariants,
  mapVariantsToFeatures,
} from './experimentVariants';
export { firebaseAnalytics } from './firebaseAnalytics';
export {
  useAnalytics,
  useTrackClose,
  useTrackOnVisible,
  useTrackOpen,
  useTrackOpenOnData,
  useTrackScreenView,
} from './trackingHooks';
