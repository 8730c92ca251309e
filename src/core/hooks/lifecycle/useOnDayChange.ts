import { useOnChange } from '../useOnChange';
import { useToday } from './useToday';

export const useOnDayChange = (
  callback: (today: string, before: string | undefined) => void,
): void => useOnChange(useToday(), callback);
