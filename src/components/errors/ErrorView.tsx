import { memo, useEffect } from 'react';
import { Image } from 'react-native';

import { useTrackScreenView, useTrackOpen } from '@/core/analytics';
import { useIsConnected } from '@/core/hooks';
import { logError } from '@/core/logging';
import { RequestError } from '@/core/requests';
import type { TextKey } from '@/core/texts';

import { BackButton } from '../buttons/BackButton';
import { CTA } from '../buttons/CTA';
import { Illustrations } from '../illustrations';
import { Column } from '../layout/boxes';
import { Container } from '../scrolling/Container';
import { Label } from '../text/Label';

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
  /** The message is for the log only, and users see a general text. */
  isTechnical: boolean;
  retry?: () => void;
}

function MessageError({ source, message, isTechnical, retry }: Props) {
  useTrackErrorOpen('verbose', source, message);
  return (
    <ErrorLayout
      illustration="errorLoadingAndBugs"
      titleTr="misc.network_error_title"
      bodyTr={isTechnical ? 'misc.network_error_body' : undefined}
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
  /** Replaces the message of the error. */
  message?: string;
  retry?: () => void;
  goBack?: () => void;
}

const textOf = (error: unknown) =>
  (typeof error === 'object' && (error as { message?: string }).message) || String(error);

/** Shown instead of a screen whose data failed to load. Exported as `Error`. */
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
        <MessageError
          source={source}
          message={text}
          isTechnical={!message && error instanceof RequestError}
          retry={retry}
        />
      ) : (
        <NetworkError source={source} retry={retry} />
      )}
      {goBack ? <BackButton onPress={goBack} /> : null}
    </Container>
  );
});

interface ErrorLayoutProps {
  illustration: keyof typeof Illustrations;
  titleTr: TextKey;
  bodyTr?: TextKey;
  /** A body that isn't translated. */
  body?: string;
  retry?: () => void;
}

export const ErrorLayout = ({ illustration, titleTr, bodyTr, body, retry }: ErrorLayoutProps) => (
  <Column inline="ai:center ph:50">
    <Image aria-hidden source={Illustrations[illustration]()} style={{ width: 150, height: 150 }} />
    <Label title2 center tr={titleTr} inline="mt:20 mb:10" accessibilityRole="header" />
    <Label caption1 center tr={bodyTr}>
      {body}
    </Label>
    {retry ? (
      <Column inline="mt:20">
        <CTA tr="misc.bug_error_cta" onPress={retry} />
      </Column>
    ) : null}
  </Column>
);

/** Reports an error view: one event when it opens, and one log entry for each error that it shows. */
export function useTrackErrorOpen(type: string, source?: string, error?: unknown) {
  useTrackOpen('error_shown', { type, source, error });
  useEffect(() => {
    if (error) logError(error, `Error shown in ${source}`);
  }, [error, source]);
}
