// Imported first, so that links are received from the very start.
import '@/services/openedLinks';
import { DebugProviders } from '@/core/toggles';

import { Navigation } from './navigators/Navigation';
import { PostActivity } from './postActivity/PostActivity';
import { GlobalProviders } from './providers/GlobalProviders';

/** When the system launches the app in the background, nothing is rendered or started. */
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
