// Receives links from the start, whatever else loads later.
import '@/services/openedLinks';
import { DebugProviders } from '@/core/toggles';

import { Navigation } from './navigators/Navigation';
import { PostActivity } from './postActivity/PostActivity';
import { GlobalProviders } from './providers/GlobalProviders';

/** A launch in the background draws nothing and starts nothing. */
export function App({ isHeadless = false }: { isHeadless?: boolean }) {
  if (isHeadless) return null;
  return (
    <GlobalProviders>
      <DebugProviders>
        <PostActivity>
          <Navigation />
        </PostActivity>
      </DebugProviders>
    </GlobalProviders>
  );
}
