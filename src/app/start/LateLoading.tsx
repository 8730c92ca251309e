import { type ComponentProps, useEffect, useState } from 'react';

import { Loading } from '@/components';

/** Tells of waiting when there is more than a moment to wait. */
export const LateLoading = (props: ComponentProps<typeof Loading>) =>
  useIsLate() ? <Loading contain {...props} /> : null;

/** Mostly nothing has to be waited for, and what tells of waiting would only flicker. */
const PATIENCE_MS = 300;

/** Whether there is more than a moment to wait. */
export function useIsLate() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLate;
}
