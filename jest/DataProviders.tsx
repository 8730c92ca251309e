import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { ApiConfig } from '@/core/cache';
import { SettingsProvider } from '@/core/settings';
import { store } from '@/core/store';
import { FeaturesContext } from '@/core/toggles';
import { AlertProvider } from '@/navigation/alerts';
import { ModalProvider } from '@/navigation/modals';

import { someFeatures } from './builders/features';

/** For hooks that read and change the user's data: settings, store and cache, as in the app. */
export const DataProviders = ({ children }: PropsWithChildren) => (
  <SettingsProvider>
    <Provider store={store}>
      <ApiConfig>{children}</ApiConfig>
    </Provider>
  </SettingsProvider>
);

const features = someFeatures();

/** For hooks that also show alerts or modals. */
export const AlertingProviders = ({ children }: PropsWithChildren) => (
  <DataProviders>
    <FeaturesContext.Provider value={features}>
      <ModalProvider>
        <AlertProvider>{children}</AlertProvider>
      </ModalProvider>
    </FeaturesContext.Provider>
  </DataProviders>
);
