import { useState } from 'react';

import { loadProgress, saveProgress } from './progress';

/** The ids of the options that are chosen on a page; a restart doesn't lose them. */
export function useChosen(page: string) {
  const [chosen, setChosen] = useState(() => loadProgress().chosen?.[page] ?? []);
  const choose = (ids: string[]) => {
    setChosen(ids);
    saveProgress({ chosen: { ...loadProgress().chosen, [page]: ids } });
  };
  return [chosen, choose] as const;
}
