import { useTrackScreenView } from '@/core/analytics';

import { ErrorLayout } from './ErrorLayout';

/** `source` is the name that a screen gives itself in events and logs. */
export function NotConnected({ source }: { source?: string }) {
  useTrackScreenView('not_connected', { source });
  return (
    <ErrorLayout
      illustration="errorOffline"
      titleTr="misc.offline_title"
      bodyTr="misc.offline_body"
    />
  );
}
