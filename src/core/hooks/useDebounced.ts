import { useEffect, useState } from 'react';

/** Calls `fn` once, `ms` after the last of several calls, with what that one was given. */
const debounce = <Args extends unknown[]>(fn: (...args: Args) => void, ms: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const call = (...args: Args) => {
    cancel();
    timer = setTimeout(() => fn(...args), ms);
  };
  return { call, cancel };
};

/** Keeps the first `fn` it is given; a call still waiting when the component goes away is dropped. */
export function useDebounced<Args extends unknown[]>(fn: (...args: Args) => void, ms = 400) {
  const [debounced] = useState(() => debounce(fn, ms));
  useEffect(() => debounced.cancel, [debounced]);
  return debounced;
}
