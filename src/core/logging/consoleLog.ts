import { dev } from '@/lib/config';

export const consoleLog = (
  level: 'error' | 'warn' | 'info' | 'log',
  ...entries: unknown[]
): void => {
  // eslint-disable-next-line no-console -- the one place that writes to the developer's console
  if (dev()) console[level](...entries);
};
