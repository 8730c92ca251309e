import { memo } from 'react';

import { Container } from '@/components';
import { ErrorLayout } from '@/components/errors/ErrorView';
import { clearRequestCache } from '@/core/cache';
import { useHideSplash } from '@/core/hooks';
import { logError } from '@/core/logging';
import { getItem, ItemKeys, removeAllItems, setItem } from '@/core/settings';
import { clearReduxStorage } from '@/core/store';
import { useTrackErrorOpen } from '@/navigation/alerts';
import { restart } from '@/services/restart';

/** If the app fails again within this time, what was cleared before wasn't enough. */
const SOON_MS = 10 * 60 * 1000;

interface Failures {
  at?: number;
  count?: number;
}

/**
 * The app may fail because of what is stored, for example by an older version. So each failure in a row clears more,
 * and what only this device has comes last. Runs outside all providers, as any of them may have failed.
 */
function clearAndRestart() {
  try {
    const { at = 0, count = 0 } = getItem<Failures>(ItemKeys.failedToDraw) ?? {};
    const failures = Date.now() - at < SOON_MS ? count + 1 : 1;
    clearRequestCache();
    // The next start fetches the profile from the service again.
    if (failures > 1) clearReduxStorage();
    if (failures > 2) removeAllItems();
    setItem(ItemKeys.failedToDraw, { at: Date.now(), count: failures });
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
