import { createContext, useContext } from 'react';

import type { Features } from './features';

export const FeaturesContext = createContext<Features | undefined>(undefined);

/** Which optional behaviours are on. */
export function useFeatures(): Features {
  const features = useContext(FeaturesContext);
  if (!features) throw new Error('requires a FeaturesContext.Provider');
  return features;
}
