import { Experiments, type ExperimentFeatures, type Variants } from '@/services/experiments';

/** A feature is on for those who were assigned exactly the variant that its row names. */
export const mapVariantsToFeatures = (variants: Variants): ExperimentFeatures =>
  Object.fromEntries(
    Object.entries(Experiments).map(([feature, assignment]) => {
      const [flag = '', variant] = assignment.split('/');
      return [feature, variants[flag]?.value === variant];
    }),
  ) as ExperimentFeatures;
