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

/** A minimal app with the same navigator. All measurements of the real app are compared with it. */
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Start" component={Screen} />
    </Stack.Navigator>
  </NavigationContainer>
));
