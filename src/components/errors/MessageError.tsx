import { ErrorLayout } from './ErrorLayout';
import { useTrackErrorOpen } from './useTrackErrorOpen';

interface Props {
  source?: string;
  message: string;
  retry?: () => void;
}

export function MessageError({ source, message, retry }: Props) {
  useTrackErrorOpen('verbose', source, message);
  return (
    <ErrorLayout
      illustration="errorLoadingAndBugs"
      titleTr="misc.network_error_title"
      body={message}
      retry={retry}
    />
  );
}
