import { manufacturer, osVersion } from 'expo-device';
import { type Ref, useState, type RefObject } from 'react';
import { Platform, TextInput, type TextInputProps } from 'react-native';

import { applyMask } from './mask';

const needsGrowingInput =
  Platform.OS === 'android' &&
  manufacturer?.toLowerCase() === 'samsung' &&
  osVersion?.startsWith('13') === true;

/** The input to build a field on: Samsung's keyboard needs another one on Android 13. */
export const useBaseTextInputComponent = () => (needsGrowingInput ? GrowingTextInput : TextInput);

interface GrowingProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** Grows with its text. The return key still ends the input of a field meant for one line. */
function GrowingTextInput({ multiline, submitBehavior, secureTextEntry, ...input }: GrowingProps) {
  return (
    <TextInput
      {...input}
      secureTextEntry={secureTextEntry}
      multiline={!secureTextEntry}
      submitBehavior={submitBehavior ?? (multiline ? 'newline' : 'blurAndSubmit')}
    />
  );
}

interface MaskedProps extends TextInputProps {
  mask: string;
  ref?: Ref<TextInput>;
}

/** Formats the input with a mask and reports the text without the characters that are only shown. */
export function MaskedTextInput({
  mask,
  value,
  defaultValue = '',
  onChangeText,
  ...input
}: MaskedProps) {
  const [typed, setTyped] = useState(defaultValue);

  const change = (text: string) => {
    setTyped(text);
    onChangeText?.(applyMask(mask, text).reported);
  };

  return (
    <TextInput {...input} value={applyMask(mask, value ?? typed).shown} onChangeText={change} />
  );
}

export interface Focusable {
  focus: () => void;
}

type ReturnKey = Pick<TextInputProps, 'returnKeyType' | 'submitBehavior' | 'onSubmitEditing'>;

/** Makes the return key move to the next field and keeps the keyboard open. */
export const toNextField = (
  next: RefObject<Focusable | null>,
  onSubmitEditing: TextInputProps['onSubmitEditing'],
): ReturnKey => ({
  returnKeyType: 'next',
  submitBehavior: 'submit',
  onSubmitEditing: event => {
    onSubmitEditing?.(event);
    next.current?.focus();
  },
});
