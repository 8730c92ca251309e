import { generateFeatures, type Features } from '@/core/toggles';
import { DefaultExperimentsValues } from '@/services/experiments';

type Switches = Parameters<typeof generateFeatures>[0];

/** The features of a user who takes part in these experiments only. */
export const someFeatures = (experiments: Partial<Switches> = {}): Features => ({
  ...generateFeatures({ ...DefaultExperimentsValues, ...experiments }),
  experimentsLoading: false,
});
