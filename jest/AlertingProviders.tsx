import type { PropsWithChildren } from 'react';

import { FeaturesContext } from '@/core/toggles';
import { AlertProvider } from '@/navigation/alerts';
import { ModalProvider } from '@/navigation/modals';

import { someFeatures } from './builders/features';
import { DataProviders } from './DataProviders';

const features = someFeatures();

/** What hooks need that also tell the user how a change went, by an alert or a modal. */
export const AlertingProviders = ({ children }: PropsWithChildren) => (
  <DataProviders>
    <FeaturesContext.Provider value={features}>
      <ModalProvider>
        <AlertProvider>{children}</AlertProvider>
      </ModalProvider>
    </FeaturesContext.Provider>
  </DataProviders>
);
