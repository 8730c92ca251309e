import { useOnce } from '@/core/hooks';
import { loadParts } from '@/core/lazyParts';
import { runLater } from '@/lib/utils';

import { GlobalEventsProvider } from '../events/GlobalEventsProvider';
import { Root } from './Root';

export function Navigation() {
  useOnce(() => void runLater(loadParts));
  return (
    <GlobalEventsProvider>
      <Root />
    </GlobalEventsProvider>
  );
}
