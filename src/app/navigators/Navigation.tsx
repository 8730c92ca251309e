import { GlobalEventsProvider } from '../events/GlobalEventsProvider';
import { Root } from './Root';

export function Navigation() {
  return (
    <GlobalEventsProvider>
      <Root />
    </GlobalEventsProvider>
  );
}
