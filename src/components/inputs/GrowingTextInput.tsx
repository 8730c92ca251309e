import { manufacturer, osVersion } from 'expo-device';
import type { Ref } from 'react';
import { Platform, TextInput, type TextInputProps } from 'react-native';

const needsGrowingInput =
  Platform.OS === 'android' &&
  manufacturer?.toLowerCase() === 'samsung' &&
  osVersion?.startsWith('13') === true;

/** The input to build a field on: Samsung's keyboard needs another one on Android 13. */
export const useBaseTextInputComponent = () => (needsGrowingInput ? GrowingTextInput : TextInput);

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** Grows with its text. The return key still ends the input of a field meant for one line. */
export function GrowingTextInput({ multiline, submitBehavior, secureTextEntry, ...input }: Props) {
  return (
    <TextInput
      {...input}
      secureTextEntry={secureTextEntry}
      multiline={!secureTextEntry}
      submitBehavior={submitBehavior ?? (multiline ? 'newline' : 'blurAndSubmit')}
    />
  );
}
