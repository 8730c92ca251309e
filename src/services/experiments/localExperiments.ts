import { recording } from '../recording';
import { getPlainStore } from '../storage';
import type { ExperimentService, Variants } from './experimentService';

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

export const localExperiments: ExperimentService = recording('experiments', {
  start() {},
  async fetch() {
    getPlainStore().set(KEY, JSON.stringify(assigned));
  },
  all: readVariants,
});
