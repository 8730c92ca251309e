import { useOnce } from '@/core/hooks';
import { loadParts } from '@/core/lazyParts';
import { runLater } from '@/lib/utils';

import { GlobalEventsProvider } from '../events/GlobalEventsProvider';
import { Root } from './Root';

/** Pictures of an earlier start that other apps have read by now. */
const tidyUp = async () => (await import('@/services/shareSheet')).deleteOldBackgrounds();

export function Navigation() {
  useOnce(() => void runLater(loadParts));
  useOnce(() => void runLater(tidyUp, 5000));
  return (
    <GlobalEventsProvider>
      <Root />
    </GlobalEventsProvider>
  );
}
