import { useEffect, useState } from 'react';

/** Calls `fn` once, `ms` after the last of several calls, with the last text. */
const debounce = (fn: (text: string) => void, ms: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const call = (text: string) => {
    cancel();
    timer = setTimeout(() => fn(text), ms);
  };
  return { call, cancel };
};

/** Keeps the first `fn` it is given; a call still waiting when the component goes away is dropped. */
export function useDebounced(fn: (text: string) => void, ms: number) {
  const [debounced] = useState(() => debounce(fn, ms));
  useEffect(() => debounced.cancel, [debounced]);
  return debounced;
}
