import { useCallback, useEffect, useState } from 'react';

import { getItem, onItemUpdate, setItem } from './items';

/** A single stored value; all components that use the same key follow each other. */
export function usePersistedState<T>(key: string) {
  const [value, setValue] = useState(() => getItem<T>(key));
  useEffect(() => onItemUpdate<T>(key, setValue), [key]);

  const store = useCallback(
    (changed: T) => {
      setItem(key, changed);
      setValue(() => changed);
    },
    [key],
  );
  return [value, store] as const;
}
