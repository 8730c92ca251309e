import { useState } from 'react';

import { formatDate, nowDate } from '@/core/dates';

import { useOnChange } from '../useOnChange';
import { useAppState } from './useAppState';

export const useOnDayChange = (
  callback: (today: string, before: string | undefined) => void,
): void => useOnChange(useToday(), callback);

const readToday = () => formatDate(nowDate());

/** The local day as "yyyy-MM-dd". It moves on when the app comes or goes, not under the user's eyes. */
export function useToday(): string {
  const state = useAppState();
  const [known, setKnown] = useState(() => ({ state, today: readToday() }));
  if (known.state === state) return known.today;
  const today = readToday();
  setKnown({ state, today });
  return today;
}
