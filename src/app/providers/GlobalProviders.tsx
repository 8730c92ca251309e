import { memo, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as ReduxProvider } from 'react-redux';

import { RootView } from '@/components';
import { ApiConfig } from '@/core/cache';
import { SettingsProvider } from '@/core/settings';
import { store } from '@/core/store';
import { FeaturesProvider } from '@/core/toggles';
import { ScreenLockLayer } from '@/features/screenLock';
import { AlertProvider } from '@/navigation/alerts';
import { ModalProvider } from '@/navigation/modals';

import { NavigationRoot } from '../root/NavigationRoot';
import { Splash } from '../splash/Splash';
import { CoreInitializer } from '../start/CoreInitializer';
import { LanguageBootstrap } from '../start/LanguageBootstrap';
import { ServicesInitializer } from '../start/ServicesInitializer';
import { alertContents } from './alertContents';
import { initialMetrics } from './initialMetrics';

/**
 * The providers of the whole app. Each may use those around it, but none of those inside. The order also
 * decides what covers what: an overlay of a provider covers everything that its children draw.
 */
export const GlobalProviders = memo(function GlobalProviders({
  children,
}: {
  children: ReactNode;
}) {
  return (
    <RootView>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <SettingsProvider>
          <ReduxProvider store={store}>
            <NavigationRoot>
              <ApiConfig>
                <CoreInitializer>
                  <FeaturesProvider>
                    <ServicesInitializer>
                      <LanguageBootstrap>
                        <Splash>
                          <ScreenLockLayer>
                            {isLocked => (
                              <AlertProvider contents={alertContents} muted={isLocked}>
                                <ModalProvider>{children}</ModalProvider>
                              </AlertProvider>
                            )}
                          </ScreenLockLayer>
                        </Splash>
                      </LanguageBootstrap>
                    </ServicesInitializer>
                  </FeaturesProvider>
                </CoreInitializer>
              </ApiConfig>
            </NavigationRoot>
          </ReduxProvider>
        </SettingsProvider>
      </SafeAreaProvider>
    </RootView>
  );
});
