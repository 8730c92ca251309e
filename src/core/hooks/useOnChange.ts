import { dequal } from 'dequal';
import { useEffect, useRef } from 'react';

import { useEffectEvent } from '@/lib/hooks';

/**
 * Calls back when the value becomes another one, not merely an equal copy. Coming from nothing
 * counts only with `fireFirst`, going to nothing never does.
 */
export const useOnChange = <Value>(
  value: Value,
  callback: (value: Exclude<Value, undefined>, previous: Value | undefined) => void,
  fireFirst = false,
): void => {
  const previous = useRef<Value>(undefined);
  const onChange = useEffectEvent((old: Value | undefined) => {
    if (value === undefined || (old === undefined && !fireFirst) || dequal(value, old)) return;
    callback(value as Exclude<Value, undefined>, old);
  });
  useEffect(() => {
    const old = previous.current;
    previous.current = value;
    onChange(old);
  }, [value]);
};
