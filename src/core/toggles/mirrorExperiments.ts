import { dequal } from 'dequal/lite';

import { CrmApi } from '@/core/api/CrmApi';
import { getItem, ItemKeys, setItem } from '@/core/settings';
import { Experiments, type ExperimentFeatures } from '@/services/experiments';

/** From the flag of every experiment whose feature is on to its variant. */
const activeExperiments = (features: ExperimentFeatures): Record<string, string> =>
  Object.fromEntries(
    (Object.keys(Experiments) as (keyof ExperimentFeatures)[])
      .filter(feature => features[feature])
      .map(feature => Experiments[feature].split('/')),
  );

/** Tells the messaging side of the service, once for every change. */
export function mirrorExperiments(userId: string, features: ExperimentFeatures) {
  if (!userId || dequal(features, getItem(ItemKeys.mirroredExperiments))) return;
  setItem(ItemKeys.mirroredExperiments, features);
  CrmApi.updateExperiments(activeExperiments(features));
}
