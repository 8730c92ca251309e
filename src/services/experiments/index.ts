import type { Experiments } from './experiments';
import { localExperiments } from './localExperiments';

export type { Experiments, ExperimentUser, Variants } from './experiments';

export const experiments: Experiments = localExperiments;
