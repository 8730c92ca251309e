import { useState } from 'react';
import type { Ref } from 'react';
import { TextInput } from 'react-native';
import type { TextInputProps } from 'react-native';

import { applyMask } from './mask';

interface Props extends TextInputProps {
  mask: string;
  ref?: Ref<TextInput>;
}

/** Shapes what is typed by its mask and reports it without the characters that are only shown. */
export function MaskedTextInput({ mask, value, defaultValue = '', onChangeText, ...input }: Props) {
  const [typed, setTyped] = useState(defaultValue);

  const change = (text: string) => {
    setTyped(text);
    onChangeText?.(applyMask(mask, text).reported);
  };

  return (
    <TextInput {...input} value={applyMask(mask, value ?? typed).shown} onChangeText={change} />
  );
}
