import { dequal } from 'dequal/lite';
import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

import { useEffectEvent } from '@/lib/hooks';

/** Runs after the first render. The function that `fn` returns runs on unmount. */
export const useOnce = (fn: EffectCallback): void => {
  const run = useEffectEvent(fn);
  useEffect(() => run(), []);
};

/** An effect that doesn't run after the first render; what `fn` returns is not used. */
export const useSkipFirstRenderEffect = (fn: () => unknown, inputs?: DependencyList): void => {
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) isFirst.current = false;
    else fn();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller lists what matters
  }, inputs);
};

/** Undefined at first; in the render after a change the old value, and the current one after that. */
export const usePrevious = <Value>(value: Value): Value | undefined => {
  const recorded = useRef<Value>(undefined);
  useEffect(() => {
    recorded.current = value;
  }, [value]);
  // eslint-disable-next-line react-hooks/refs -- it returns the value of the last render on purpose
  return recorded.current;
};

/**
 * Calls back when the value changes to one that isn't deeply equal. A change from undefined counts only with
 * `fireFirst`, a change to undefined never does.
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
