import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { PostActivity } from '@/app/postActivity/PostActivity';
import { GlobalProviders } from '@/app/providers/GlobalProviders';

jest.mock('expo-splash-screen');

const Stack = createStackNavigator();

/** Draws a screen as the app does: with its store, its cache, its alerts and a navigator around it. */
export const renderScreen = (Screen: ComponentType, params?: object) =>
  render(
    <GlobalProviders>
      <PostActivity>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Screen" component={Screen} initialParams={params} />
        </Stack.Navigator>
      </PostActivity>
    </GlobalProviders>,
  );
