import { useCallback, useEffect, useState } from 'react';

import { getItem, onItemUpdate, setItem } from './items';

/** A single stored value; all components that use the same key follow each other. */
export function usePersistedState<T>(key: string) {
  const read = () => ({ key, value: getItem<T>(key) });
  const [state, setState] = useState(read);
  // Another key has another value, from the same render on.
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
