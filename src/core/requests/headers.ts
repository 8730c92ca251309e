import { Platform } from 'react-native';

import { logError } from '@/core/logging';
import { store } from '@/core/store';
import { getTimezone, getTimezoneOffsetInHours } from '@/lib/locale';

import {
  getTokenSource,
  runningTokenRefresh,
  setTokenSource,
  type TokenSource,
} from './tokenRefresh';

type Headers = Record<string, string>;

export const deviceHeaders = (): Headers => ({
  Accept: 'application/json',
  // Browsers set this one themselves and refuse to have it set.
  ...(Platform.OS !== 'web' && { 'Accept-Encoding': 'gzip' }),
  'x-platform-os': Platform.OS,
  'x-timezone': getTimezone(),
});

let userHeaders: Headers = {};

/**
 * From now on every request carries the identity token, the time-zone offset and the language, and
 * one that is refused with status 401 is sent again with a fresh token. Offset and language stay as
 * they are now until the app restarts. A preview makes the service answer as on a later day.
 */
export async function setHeaderGenerator(tokenSource: TokenSource, previewDays = 0) {
  const language = store.getState().profile.locale?.languageTag;
  userHeaders = {
    'x-timezone-offset': String(getTimezoneOffsetInHours(previewDays)),
    ...(language && { 'Accept-Language': language }),
    ...(previewDays !== 0 && { 'x-twained-preview': '1' }),
  };
  setTokenSource(tokenSource);
}

export async function currentUserHeaders(): Promise<Headers> {
  const tokenSource = getTokenSource();
  if (!tokenSource) return {};
  try {
    await runningTokenRefresh();
  } catch (error) {
    logError(error, 'Request stopped before it was sent');
    throw error;
  }
  return { ...userHeaders, Authorization: `Bearer ${(await tokenSource()) ?? null}` };
}
