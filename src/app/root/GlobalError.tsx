import { memo } from 'react';

import { Container } from '@/components';
import { ErrorLayout } from '@/components/errors/ErrorView';
import { clearRequestCache } from '@/core/cache';
import { useHideSplash } from '@/core/hooks';
import { logError } from '@/core/logging';
import { getItem, ItemKeys, setItem } from '@/core/settings';
import { clearReduxStorage } from '@/core/store';
import { useTrackErrorOpen } from '@/navigation/alerts';
import { restart } from '@/services/restart';

/** If the app fails again within this time, clearing the cache wasn't enough. */
const SOON_MS = 10 * 60 * 1000;

/** Runs outside all providers, the cache's included, as any of them may have failed. */
function clearAndRestart() {
  try {
    const failedBefore = getItem<number>(ItemKeys.failedToDraw) ?? 0;
    setItem(ItemKeys.failedToDraw, Date.now());
    clearRequestCache();
    // The next start fetches the profile from the service again.
    if (Date.now() - failedBefore < SOON_MS) clearReduxStorage();
  } catch (error) {
    logError(error, 'Could not clear what was stored');
  }
  restart('The app failed to draw').catch(error => logError(error, 'Could not restart'));
}

/** Replaces the whole app when a part of it fails to render. */
export const GlobalError = memo(function GlobalError({ error }: { error: Error }) {
  useTrackErrorOpen('global', 'global', error.message);
  // The app may have failed before its first screen.
  useHideSplash();
  return (
    <Container fill center inline="bg:@backgroundColor">
      <ErrorLayout
        illustration="errorLoadingAndBugs"
        titleTr="misc.bug_error_title"
        bodyTr="misc.bug_error_body"
        retry={clearAndRestart}
      />
    </Container>
  );
});
