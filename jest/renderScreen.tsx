import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { PostActivity } from '@/app/postActivity/PostActivity';
import { GlobalProviders } from '@/app/providers/GlobalProviders';
import { ActionSheets } from '@/components';
import type { AppSettings } from '@/core/settings';
import { DebugProviders, type FeatureOverrides } from '@/core/toggles';

import { storeSettings } from './DataProviders';

const Stack = createStackNavigator();

interface Device {
  /** Toggles and experiments, named as in `useFeatures`. The others keep their defaults. */
  features?: FeatureOverrides;
  /** Settings stored on the device. The others keep their defaults. */
  settings?: Partial<AppSettings>;
}

/** Renders a screen with the app's real store, cache and alerts, inside a navigator. */
export function renderScreen(
  Screen: ComponentType,
  params?: object,
  { features, settings }: Device = {},
) {
  if (features || settings) {
    storeSettings({ ...settings, featureToggleOverrides: { ...features } });
  }
  return render(
    <GlobalProviders>
      <DebugProviders>
        <PostActivity>
          <ActionSheets>
            <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
              <Stack.Screen name="Screen" component={Screen} initialParams={params} />
            </Stack.Navigator>
          </ActionSheets>
        </PostActivity>
      </DebugProviders>
    </GlobalProviders>,
  );
}
