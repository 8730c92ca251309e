import { type ExperimentService, localExperiments } from './localExperiments';

export type { ExperimentService, ExperimentUser, Variants } from './localExperiments';
export {
  DefaultExperimentsValues,
  Experiments,
  type ExperimentFeature,
  type ExperimentFeatures,
} from './experimentsTable';

export const experiments: ExperimentService = localExperiments;
