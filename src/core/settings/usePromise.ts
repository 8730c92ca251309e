import { useCallback, useEffect, useRef } from 'react';

/** A promise together with what settles it. */
export class Deferred<T> {
  resolve!: (value: T | PromiseLike<T>) => void;
  reject!: (reason?: unknown) => void;

  readonly promise = new Promise<T>((resolve, reject) => {
    this.resolve = resolve;
    this.reject = reject;
  });
}

/** Holds a promise that the component settles itself; there is none before it is mounted. */
export function usePromise<T = void>() {
  const deferred = useRef<Deferred<T>>(undefined);
  const reset = useCallback(() => (deferred.current = new Deferred<T>()), []);
  useEffect(() => void reset(), [reset]);
  return { deferred, reset };
}
