import { crashReporting } from '@/services/crashReporting';

import { consoleLog } from './consoleLog';
import { DataDog } from './DataDog';
import { isKnownNoise } from './skipList';

const messageOf = (error: unknown): string | undefined => {
  const message = (error as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' ? message : undefined;
};

const ownText = (error: unknown): string | undefined =>
  typeof error === 'string' ? error : error instanceof Error ? error.message : undefined;

/** Sends an error to both services, unless it is one of those that nobody needs to read. */
export const report = (error: unknown, message?: string, isNonFatal = false): void => {
  const text = message || messageOf(error);
  const errorMessage = ownText(error);
  if (isKnownNoise(errorMessage) || isKnownNoise(text)) return;

  consoleLog(isNonFatal ? 'log' : 'error', text, error);

  if (error instanceof Error || typeof error === 'string') crashReporting.report(error);
  else if (text) crashReporting.report(text);

  const log = isNonFatal ? DataDog.logNonFatal : DataDog.logError;
  log(text || 'Empty error message', { errorMessage });
};
