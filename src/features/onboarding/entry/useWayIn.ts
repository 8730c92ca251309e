import { useState } from 'react';

import type { PageEvent } from '@/components';
import { isUserAuthenticated } from '@/features/accounts';

import { loadProgress, saveProgress } from '../progress/progress';

/** The page that was chosen on the welcome page and follows it; after a restart it is shown at once. */
export function useWayIn() {
  const [reached] = useState(() => (isUserAuthenticated() ? undefined : loadProgress().wayIn));
  const [wayIn, setWayIn] = useState(reached);

  const remember = ({ index }: PageEvent) => {
    if (index !== undefined) saveProgress({ wayIn: index === 1 ? wayIn : undefined });
  };
  return { wayIn, setWayIn, initialIndex: reached ? 1 : 0, remember };
}
