import { Alert, Platform } from 'react-native';

/** The platform's own dialog; the browser's has no title of its own. */
export const showClicked = () =>
  Platform.OS === 'web' ? window.alert('Clicked') : Alert.alert('Clicked');
