import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** Makes a field as high as its text. Only some browsers need it. */
export const useTextHeight = (_field: RefObject<TextInput | null>, _text: string | undefined) =>
  undefined;
