import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { formatDate, nowDate } from '@/core/dates';

import { useOnChange } from '../useOnChange';

export const useOnDayChange = (
  callback: (today: string, before: string | undefined) => void,
): void => useOnChange(useToday(), callback);

const readToday = () => formatDate(nowDate());

/** The local day as "yyyy-MM-dd". It moves on when the app comes or goes, not under the user's eyes. */
export const useToday = (): string => {
  const [today, setToday] = useState(readToday);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', () => setToday(readToday()));
    return () => subscription.remove();
  }, []);
  return today;
};
