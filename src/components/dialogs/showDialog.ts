import { Alert } from 'react-native';

import type { DialogButton } from './dialogProps';

/** The system's own dialog. Only its buttons close it. */
export const showDialog = (title: string, message: string, buttons: DialogButton[]) =>
  Alert.alert(title, message, buttons, { cancelable: false });
