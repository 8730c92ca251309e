import { Alert, type AlertButton } from 'react-native';

let isLocked = false;

/** The system shows its dialogs above the app's lock screen. While the app is locked, their buttons only close them. */
export const lockDialogs = (isAppLocked: boolean) => {
  isLocked = isAppLocked;
};

/** The system's own dialog. Only its buttons close it. */
export const showDialog = (title: string, message: string, buttons: AlertButton[]) =>
  Alert.alert(
    title,
    message,
    buttons.map(({ onPress, ...button }) => ({
      ...button,
      onPress: () => {
        if (!isLocked) onPress?.();
      },
    })),
    { cancelable: false },
  );
