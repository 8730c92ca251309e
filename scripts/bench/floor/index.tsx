import '@expo/metro-runtime';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Pressable, Text } from 'react-native';

const Stack = createStackNavigator();

const Screen = () => (
  <Pressable role="button">
    <Text>Start</Text>
  </Pressable>
);

/** The least that an app of this kind can be; every measure of ours is compared with it. */
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Start" component={Screen} />
    </Stack.Navigator>
  </NavigationContainer>
));
