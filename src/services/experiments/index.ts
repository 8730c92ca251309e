import { recording } from '../recording';
import { getPlainStore } from '../storage';

export {
  DefaultExperimentsValues,
  Experiments,
  type ExperimentFeature,
  type ExperimentFeatures,
} from './experimentsTable';

/** What a user was assigned, by flag. */
export interface Variants {
  readonly [flag: string]: { readonly value?: string } | undefined;
}

export interface ExperimentUser {
  user_id: string | null;
  user_properties: object;
}

/** Assigns users to variants; what was fetched last is there again after a restart. */
export interface ExperimentService {
  start(settings: { deploymentKey: string; serverUrl?: string }): void;
  fetch(user: ExperimentUser): Promise<void>;
  all(): Variants;
}

/** Everything that a user can open is on; of two designs of the same thing the settled one shows. */
const assigned: Variants = {
  localisation: { value: 'on' },
  bookmarks: { value: 'on' },
  'guided-conversations': { value: 'on' },
  'guided-packs': { value: 'on' },
};

const KEY = 'experiments.variants';

const readVariants = (): Variants => {
  try {
    return JSON.parse(getPlainStore().getString(KEY) ?? '{}') as Variants;
  } catch {
    return {};
  }
};

export const experiments: ExperimentService = recording('experiments', {
  start() {},
  async fetch() {
    getPlainStore().set(KEY, JSON.stringify(assigned));
  },
  all: readVariants,
});
