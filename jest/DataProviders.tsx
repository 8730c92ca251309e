import { act } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { ApiConfig } from '@/core/cache';
import { SettingsProvider, setItem, type AppSettings } from '@/core/settings';
import { store, ProfileActions } from '@/core/store';
import { FeaturesContext, generateFeatures, type Features } from '@/core/toggles';
import { AlertProvider } from '@/navigation/alerts';
import { ModalProvider } from '@/navigation/modals';
import { DefaultExperimentsValues } from '@/services/experiments';
import type { ProfileRecord } from '@contract/profile';

/** For hooks that read and change the user's data: settings, store and cache, as in the app. */
export const DataProviders = ({ children }: PropsWithChildren) => (
  <SettingsProvider>
    <Provider store={store}>
      <ApiConfig>{children}</ApiConfig>
    </Provider>
  </SettingsProvider>
);

type Switches = Parameters<typeof generateFeatures>[0];

/** The features of a user who takes part in these experiments only. */
export const someFeatures = (experiments: Partial<Switches> = {}): Features => ({
  ...generateFeatures({ ...DefaultExperimentsValues, ...experiments }),
  experimentsLoading: false,
});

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

/** Updates the profile in the store. A field set to undefined is removed. */
export const changeProfile = (payload: Partial<ProfileRecord>) =>
  act(() => void store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload }));

/** Stores settings on the device before the app starts. The others keep their defaults. */
export const storeSettings = (settings: Partial<AppSettings>) => setItem('SETTINGS_KEY', settings);
