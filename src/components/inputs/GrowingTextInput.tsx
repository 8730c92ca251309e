import type { Ref } from 'react';
import { TextInput } from 'react-native';
import type { TextInputProps } from 'react-native';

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
