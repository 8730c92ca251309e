import { stackNavigator, stackOptions } from '@/navigation/stacks';

import { GlobalProviders } from '../providers/GlobalProviders';
import { Scrappy } from './Scrappy';

const Stack = stackNavigator();

/** A playground with all that the app is given, but none of its screens. */
export const Scrap = () => (
  <GlobalProviders>
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen name="Scrappy" component={Scrappy} />
    </Stack.Navigator>
  </GlobalProviders>
);
