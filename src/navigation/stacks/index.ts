export { createStackNavigator as stackNavigator } from '@react-navigation/stack';
export { modalOptions, stackOptions, transparentModalOptions } from './screenOptions';
export { useNavigationOptions } from './useNavigationOptions';
