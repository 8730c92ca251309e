import { useCallback, useEffect, useRef, useState } from 'react';

import { getItem, onItemUpdate, setItem } from './items';

/** A promise that can be settled from outside. */
export class Deferred<T> {
  resolve!: (value: T | PromiseLike<T>) => void;
  reject!: (reason?: unknown) => void;

  readonly promise = new Promise<T>((resolve, reject) => {
    this.resolve = resolve;
    this.reject = reject;
  });
}

/** A promise that the component settles itself. It exists from the mount on. */
export function usePromise<T = void>() {
  const deferred = useRef<Deferred<T>>(undefined);
  const reset = useCallback(() => (deferred.current = new Deferred<T>()), []);
  useEffect(() => void reset(), [reset]);
  return { deferred, reset };
}

/** A single stored value; all components that use the same key follow each other. */
export function usePersistedState<T>(key: string) {
  const read = () => ({ key, value: getItem<T>(key) });
  const [state, setState] = useState(read);
  // When the key changes, use its value in the same render.
  const current = state.key === key ? state : read();
  if (current !== state) setState(current);
  useEffect(() => onItemUpdate<T>(key, value => setState({ key, value })), [key]);

  const store = useCallback(
    (value: T) => {
      setItem(key, value);
      setState({ key, value });
    },
    [key],
  );
  return [current.value, store] as const;
}
