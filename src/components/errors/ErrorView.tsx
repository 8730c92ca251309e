import { memo } from 'react';

import { useTrackScreenView } from '@/core/analytics';
import { useIsConnected } from '@/core/hooks';

import { HeaderButton } from '../buttons/HeaderButton';
import { Container } from '../scrolling/Container';
import { ErrorLayout } from './ErrorLayout';
import { useTrackErrorOpen } from './useTrackErrorOpen';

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

interface Props {
  source?: string;
  message: string;
  retry?: () => void;
}

function MessageError({ source, message, retry }: Props) {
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

function NetworkError({ source, retry }: { source?: string; retry?: () => void }) {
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

interface ErrorViewProps {
  /** The screen's name for itself, for events and logs. */
  source?: string;
  error?: unknown;
  /** Shown instead of what the error says. */
  message?: string;
  retry?: () => void;
  goBack?: () => void;
}

const textOf = (error: unknown) =>
  (typeof error === 'object' && (error as { message?: string }).message) || String(error);

/** In place of a screen whose data failed to load. The kit exports it as `Error`. */
export const ErrorView = memo(function ErrorView({
  source,
  error,
  message,
  retry,
  goBack,
}: ErrorViewProps) {
  const isConnected = useIsConnected();
  const text = message || (error ? textOf(error) : undefined);

  return (
    <Container center>
      {!isConnected ? (
        <NotConnected source={source} />
      ) : text ? (
        <MessageError source={source} message={text} retry={retry} />
      ) : (
        <NetworkError source={source} retry={retry} />
      )}
      {goBack ? <HeaderButton icon="backIcon" atop onPress={goBack} /> : null}
    </Container>
  );
});
