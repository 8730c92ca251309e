import { type RefObject, useLayoutEffect } from 'react';
import type { TextInput } from 'react-native';

function fit(field: HTMLElement) {
  field.style.height = 'auto';
  const borders = field.offsetHeight - field.clientHeight;
  field.style.height = `${field.scrollHeight + borders}px`;
}

/** For browsers that don't know `field-sizing`, such as older versions of Safari. Without a text it does nothing. */
export function useTextHeight(field: RefObject<TextInput | null>, text: string | undefined) {
  useLayoutEffect(() => {
    if (text === undefined || CSS.supports('field-sizing', 'content')) return;
    if (field.current) fit(field.current as unknown as HTMLElement);
  }, [field, text]);
}
