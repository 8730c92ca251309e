import { memo } from 'react';

import { Container } from '@/components';
import { ErrorLayout } from '@/components/errors/ErrorLayout';
import { clearRequestCache } from '@/core/cache';
import { logError } from '@/core/logging';
import { useTrackErrorOpen } from '@/navigation/alerts';
import { restart } from '@/services/restart';

/** It stands outside everything that can fail, the cache's provider included. */
function startAfresh() {
  try {
    clearRequestCache();
  } catch (error) {
    logError(error, 'Could not clear the cache');
  }
  restart('The app failed to draw').catch(error => logError(error, 'Could not restart'));
}

/** In place of the whole app when a part of it fails to draw. */
export const GlobalError = memo(function GlobalError({ error }: { error: Error }) {
  useTrackErrorOpen('global', 'global', error.message);
  return (
    <Container fill center>
      <ErrorLayout
        illustration="errorLoadingAndBugs"
        titleTr="misc.bug_error_title"
        bodyTr="misc.bug_error_body"
        retry={startAfresh}
      />
    </Container>
  );
});
