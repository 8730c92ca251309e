import { DebugProviders } from '@/core/toggles';

import { Navigation } from './navigators/Navigation';
import { GlobalProviders } from './providers/GlobalProviders';

/** A launch in the background draws nothing and starts nothing. */
export function App({ isHeadless = false }: { isHeadless?: boolean }) {
  if (isHeadless) return null;
  return (
    <GlobalProviders>
      <DebugProviders>
        <Navigation />
      </DebugProviders>
    </GlobalProviders>
  );
}
