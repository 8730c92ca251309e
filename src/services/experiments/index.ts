import type { ExperimentService } from './experimentService';
import { localExperiments } from './localExperiments';

export type { ExperimentService, ExperimentUser, Variants } from './experimentService';
export {
  DefaultExperimentsValues,
  Experiments,
  type ExperimentFeature,
  type ExperimentFeatures,
} from './experimentsTable';

export const experiments: ExperimentService = localExperiments;
