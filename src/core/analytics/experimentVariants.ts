import { logError } from '@/core/logging';
import {
  DefaultExperimentsValues,
  experiments,
  type ExperimentFeatures,
  type Variants,
} from '@/services/experiments';

import { check } from './amplitude';
import { mapVariantsToFeatures } from './mapVariantsToFeatures';

/** All that the user was assigned; after a failed fetch, what an earlier one brought. */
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
