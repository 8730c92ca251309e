// The navigators need only these from `react-native-screens`, most of which is for phones.
export { default as Screen } from 'react-native-screens/lib/module/components/Screen';
export { default as ScreenContainer } from 'react-native-screens/lib/module/components/ScreenContainer';
export { enableFreeze, screensEnabled } from 'react-native-screens/lib/module/core';
