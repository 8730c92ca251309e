import { NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as ReduxProvider } from 'react-redux';

import { RootView } from '@/components';
import { ApiConfig } from '@/core/cache';
import { SettingsProvider } from '@/core/settings';
import { store } from '@/core/store';
import { FeaturesProvider } from '@/core/toggles';

/** What lives as long as the app. Each member may use those around it, none of those inside. */
export function GlobalProviders({ children }: { children: ReactNode }) {
  return (
    <RootView>
      <SafeAreaProvider>
        <SettingsProvider>
          <ReduxProvider store={store}>
            <NavigationContainer>
              <ApiConfig>
                <FeaturesProvider>{children}</FeaturesProvider>
              </ApiConfig>
            </NavigationContainer>
          </ReduxProvider>
        </SettingsProvider>
      </SafeAreaProvider>
    </RootView>
  );
}
