import { Alert, type AlertButton } from 'react-native';

/** The system's own dialog. Only its buttons close it. */
export const showDialog = (title: string, message: string, buttons: AlertButton[]) =>
  Alert.alert(title, message, buttons, { cancelable: false });
