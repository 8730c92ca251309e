import { Platform } from 'react-native';

import { logError } from '@/core/logging';
import { store } from '@/core/store';
import { getTimezone, getTimezoneOffsetInHours } from '@/lib/locale';

type Headers = Record<string, string>;

export const deviceHeaders = (): Headers => ({
  Accept: 'application/json',
  // Browsers set this one themselves and refuse to have it set.
  ...(Platform.OS !== 'web' && { 'Accept-Encoding': 'gzip' }),
  'x-platform-os': Platform.OS,
  'x-timezone': getTimezone(),
});

/** Resolves to the user's identity token, or undefined without a user. `forceRefresh` gets a new one. */
type TokenSource = (forceRefresh?: boolean) => Promise<string | null | undefined>;

let getToken: TokenSource | undefined;

export const getTokenSource = () => getToken;

let userHeaders = (): Headers => ({});

/**
 * From now on every request carries the identity token, the time-zone offset and the language, and
 * one that is refused with status 401 is sent again with a fresh token. The language stays as it is now until
 * the app restarts. A preview makes the service answer as on a later day. The identity code passes its function for
 * tokens, as it is in a higher layer, which requests can't import.
 */
export async function setHeaderGenerator(tokenSource: TokenSource, previewDays = 0) {
  const language = store.getState().profile.locale?.languageTag;
  userHeaders = () => ({
    'x-timezone-offset': String(getTimezoneOffsetInHours(previewDays)),
    ...(language && { 'Accept-Language': language }),
    ...(previewDays !== 0 && { 'x-twained-preview': '1' }),
  });
  getToken = tokenSource;
}

interface TokenRefresh {
  refreshed: Promise<unknown>;
  openReplays: number;
}

let currentRefresh: TokenRefresh | undefined;

export async function currentUserHeaders(): Promise<Headers> {
  if (!getToken) return {};
  try {
    await currentRefresh?.refreshed;
  } catch (error) {
    logError(error, 'Request stopped before it was sent');
    throw error;
  }
  return { ...userHeaders(), Authorization: `Bearer ${(await getToken()) ?? null}` };
}

/**
 * Sends a request that failed with status 401 again, with a fresh token. All requests that fail before the
 * last of them has been repeated share one refresh.
 */
export async function replayWithFreshToken<T>(
  tokenSource: TokenSource,
  replay: () => Promise<T>,
): Promise<T> {
  const own = (currentRefresh ??= { refreshed: tokenSource(true), openReplays: 0 });
  own.openReplays += 1;
  try {
    await own.refreshed;
    return await replay();
  } finally {
    own.openReplays -= 1;
    if (own.openReplays === 0) currentRefresh = undefined;
  }
}
