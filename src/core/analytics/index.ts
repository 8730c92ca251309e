export { analytics, type Analytics } from './Analytics';
export { followEvents } from './eventFollowers';
export { getActiveExperiments, getExperimentsVariants } from './experimentVariants';
export { firebaseAnalytics } from './firebaseAnalytics';
export { mapVariantsToFeatures } from './mapVariantsToFeatures';
export {
  useAnalytics,
  useTrackClose,
  useTrackOnVisible,
  useTrackOpen,
  useTrackOpenOnData,
  useTrackScreenView,
} from './trackingHooks';
