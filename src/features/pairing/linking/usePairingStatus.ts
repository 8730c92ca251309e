import { useState } from 'react';

import { PairingApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { useOnChange } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { dataOf } from '@/core/requests';
import type { PairingStatus } from '@contract/pairing';

import { useTwainedEvents } from './useTwainedEvents';

const KEY = 'pairing/status';

interface State {
  loading: boolean;
  status?: PairingStatus;
  /** Absent once a request has succeeded, so that the user can continue typing. */
  error?: Error;
}

interface Options {
  /** Sends no requests. */
  isOff?: boolean;
  /** Milliseconds between requests while the user has no partner. */
  interval?: number;
  onFailure?: (error: Error) => void;
}

/** Whether the partner has used the user's code. Refetched whenever the screen gets the focus. */
export function usePairingStatus({ isOff = false, interval = 0, onFailure }: Options = {}): State {
  const { isTwained, pairingCode } = useCurrentPairing();
  const { onTwained } = useTwainedEvents();

  const fetchStatus = async () => {
    const answer = await dataOf(PairingApi.status());
    if (answer.pairingCompleted) await onTwained(KEY);
    return answer;
  };
  const { data: status, error } = useApi(isOff ? null : KEY, fetchStatus, {
    focusThrottleInterval: 500,
    // Without this, a failure from an earlier attempt would be returned again.
    swrOptions: { dedupingInterval: 0, refreshInterval: isTwained ? 0 : interval },
  });
  const [earlier] = useState(error);
  const isNew = !isTwained && !status && error !== earlier;
  const failure = isNew && error instanceof Error ? error : undefined;
  useOnChange(failure, found => onFailure?.(found), true);

  if (isTwained) return { loading: false, status: { pairingCompleted: true, code: pairingCode } };
  return { loading: !status, status, error: failure };
}
