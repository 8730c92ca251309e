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

/** Opens only from the menu or from code, as a swipe from the edge goes back. */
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

/** Hidden while the drawer is closed, but kept mounted to preserve its state. */
function DrawerContent({ state, descriptors }: DrawerContentComponentProps) {
  const isOpen = useDrawerStatus() === 'open';
  const [wasOpened, setWasOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setWasOpened(true);
  return wasOpened ? (
    // The debug tools open screens in the app beside the drawer.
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
