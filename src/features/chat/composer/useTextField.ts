import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { useOnce } from '@/core/hooks';

interface Options {
  draft: string;
  /** Whatever it becomes, the input takes the focus. */
  focusOn: unknown;
  onChange: (text: string) => void;
}

/** The text that is being written. It lives beside the input alone, so that typing redraws nothing else. */
export function useTextField({ draft, focusOn, onChange }: Options) {
  const [text, setText] = useState(draft);
  const input = useRef<TextInput>(null);
  useOnce(() => {
    if (draft) input.current?.focus();
  });
  useEffect(() => {
    if (focusOn) input.current?.focus();
  }, [focusOn]);

  const change = (next: string) => {
    setText(next);
    onChange(next);
  };
  return { input, text, change };
}
