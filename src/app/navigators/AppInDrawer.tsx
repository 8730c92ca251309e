import {
  createDrawerNavigator,
  useDrawerStatus,
  type DrawerContentComponentProps,
} from '@react-navigation/drawer';
import { DrawerActions, NavigationContext, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { DevSettings, View } from 'react-native';

import { DebugDrawer } from '@/features/debug';
import { RouteNames } from '@/navigation/routes';

import { AppStack } from './AppStack';

const Drawer = createDrawerNavigator();

/** Opens only by an action, as a swipe from the edge goes back. */
const options = {
  headerShown: false,
  swipeEdgeWidth: 0,
  keyboardDismissMode: 'none',
  drawerPosition: 'left',
  drawerType: 'front',
  drawerStatusBarAnimation: 'fade',
  drawerHideStatusBarOnOpen: true,
} as const;

function AppWithMenuItem() {
  const navigation = useNavigation();
  useEffect(() => {
    // Browsers have no developer menu.
    DevSettings?.addMenuItem?.('Debug Drawer', () =>
      navigation.dispatch(DrawerActions.toggleDrawer()),
    );
  }, [navigation]);
  return <AppStack />;
}

/** Hidden while the drawer is closed, and kept mounted so that it stays as it was left. */
function DrawerContent({ state, descriptors }: DrawerContentComponentProps) {
  const isOpen = useDrawerStatus() === 'open';
  const [wasOpened, setWasOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setWasOpened(true);
  return wasOpened ? (
    // What the tools open belongs to the app beside them.
    <NavigationContext value={descriptors[state.routes[0]!.key]?.navigation}>
      <View style={{ flex: 1, display: isOpen ? 'flex' : 'none' }}>
        <DebugDrawer />
      </View>
    </NavigationContext>
  ) : null;
}

/** The app beside the menu of the debug tools. */
export function AppInDrawer() {
  return (
    <Drawer.Navigator screenOptions={options} drawerContent={DrawerContent}>
      <Drawer.Screen name={RouteNames.App} component={AppWithMenuItem} />
    </Drawer.Navigator>
  );
}
