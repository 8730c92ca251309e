import { useLayoutEffect, type RefObject } from 'react';
import { Platform, type TextInput } from 'react-native';

import { useViewport } from '@/core/theme';

function fit(field: HTMLElement) {
  field.style.height = 'auto';
  const borders = field.offsetHeight - field.clientHeight;
  field.style.height = `${field.scrollHeight + borders}px`;
}

/**
 * Makes a field as high as its text in browsers that don't know `field-sizing`, such as Firefox and older versions of
 * Safari. Without a text it does nothing.
 */
export function useTextHeight(field: RefObject<TextInput | null>, text: string | undefined) {
  const { width } = useViewport();
  useLayoutEffect(() => {
    if (Platform.OS !== 'web' || text === undefined) return;
    if (field.current && !CSS.supports('field-sizing', 'content'))
      fit(field.current as unknown as HTMLElement);
  }, [field, text, width]);
}
