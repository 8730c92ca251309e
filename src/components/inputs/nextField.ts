import type { RefObject } from 'react';
import type { TextInputProps } from 'react-native';

export interface Focusable {
  focus: () => void;
}

type ReturnKey = Pick<TextInputProps, 'returnKeyType' | 'submitBehavior' | 'onSubmitEditing'>;

/** Makes the return key go on to the next field, with the keyboard kept open on the way. */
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
