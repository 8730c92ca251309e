import { manufacturer, osVersion } from 'expo-device';
import { Platform, TextInput } from 'react-native';

import { GrowingTextInput } from './GrowingTextInput';

const needsGrowingInput =
  Platform.OS === 'android' &&
  manufacturer?.toLowerCase() === 'samsung' &&
  osVersion?.startsWith('13') === true;

/** The input to build a field on: Samsung's keyboard needs another one on Android 13. */
export const useBaseTextInputComponent = () => (needsGrowingInput ? GrowingTextInput : TextInput);
