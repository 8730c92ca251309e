import { type ComponentProps, useEffect, useState } from 'react';

import { Colors } from '@/core/theme';

import { Loading } from './Loading';

/** A loading indicator that only appears when loading takes more than a moment. */
export const DelayedLoading = (props: ComponentProps<typeof Loading>) =>
  useIsTakingLong() ? <Loading contain {...props} /> : null;

/** Shows that a press has counted while the code of the dialog that it opens is loading. The screen can still be used. */
export const DialogLoading = () => <DelayedLoading fill transparent color={Colors.primaryColor} />;

/** Loading is mostly faster than this, and an indicator would only flicker. */
const DELAY_MS = 300;

/** True once the component has been mounted for more than a moment. */
export function useIsTakingLong() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLate;
}
