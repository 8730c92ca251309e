import { ErrorLayout } from './ErrorLayout';
import { useTrackErrorOpen } from './useTrackErrorOpen';

export function NetworkError({ source, retry }: { source?: string; retry?: () => void }) {
  useTrackErrorOpen('network', source);
  return (
    <ErrorLayout
      illustration="errorNetwork"
      titleTr="misc.network_error_title"
      bodyTr="misc.network_error_body"
      retry={retry}
    />
  );
}
