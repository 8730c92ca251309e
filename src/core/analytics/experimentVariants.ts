import { logError } from '@/core/logging';
import {
  DefaultExperimentsValues,
  experiments,
  Experiments,
  type ExperimentFeatures,
  type Variants,
} from '@/services/experiments';

import { check } from './productAnalytics';

/** All variants of the user; after a failed fetch, those of the last one that worked. */
export const getExperimentsVariants = async (
  userId: string | null,
  userProperties: object = {},
): Promise<Variants> => {
  check();
  try {
    await experiments.fetch({ user_id: userId, user_properties: userProperties });
  } catch (error) {
    logError(error, 'error getting experiments variants');
  }
  return experiments.all();
};

export const getActiveExperiments = async (
  userId: string | null,
  userProperties: object = {},
): Promise<ExperimentFeatures> => {
  check();
  try {
    return mapVariantsToFeatures(await getExperimentsVariants(userId, userProperties));
  } catch (error) {
    logError(error, 'error getting active experiments');
    return DefaultExperimentsValues;
  }
};

/** A feature is on if the user has exactly the variant that its row names. */
export const mapVariantsToFeatures = (variants: Variants): ExperimentFeatures =>
  Object.fromEntries(
    Object.entries(Experiments).map(([feature, assignment]) => {
      const [flag = '', variant] = assignment.split('/');
      return [feature, variants[flag]?.value === variant];
    }),
  ) as ExperimentFeatures;
