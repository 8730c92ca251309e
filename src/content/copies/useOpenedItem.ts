import { useState } from 'react';

import { useItem } from './useItem';

/** Without an id today's item, which stays the same one over midnight until the screen closes. */
export function useOpenedItem<Kind extends 'question' | 'quiz'>(kind: Kind, id?: string) {
  const [todaysId, setTodaysId] = useState<string>();
  const query = useItem(kind, id ?? todaysId);
  // A copy under "today" can be yesterday's, as long as it isn't fetched again.
  if (!id && !todaysId && query.item && !query.isValidating) setTodaysId(query.item.id);
  const item = id || todaysId ? query.item : undefined;
  return { ...query, item, isLoading: !item && !query.error };
}
