import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { ApiConfig } from '@/core/cache';
import { SettingsProvider } from '@/core/settings';
import { store } from '@/core/store';

/** What hooks need that read and change the user's data: settings, store and cache, as in the app. */
export const DataProviders = ({ children }: PropsWithChildren) => (
  <SettingsProvider>
    <Provider store={store}>
      <ApiConfig>{children}</ApiConfig>
    </Provider>
  </SettingsProvider>
);
