import { useCallback, useState } from 'react';

import { NudgeApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { logError } from '@/core/logging';
import { useUserId } from '@/core/profile';
import type { ConversationType } from '@contract/content';
import type { NudgeRequestStatus } from '@contract/conversations';

/** The service's answer, with the time at which the user may nudge again. */
interface NudgeStatus extends NudgeRequestStatus {
  availableAt: number;
}

const received = (status: NudgeRequestStatus): NudgeStatus => ({
  ...status,
  availableAt: Date.now() + status.disabledInSeconds * 1000,
});

async function fetchStatus(type: ConversationType, id: string) {
  const { data, error } = await NudgeApi.getStatus(type, id);
  const status = data?.nudgeRequestStatus;
  if (!status) throw new Error(error ?? 'Nudge could not be fetched');
  return received(status);
}

/** Whether the partner may be reminded of a conversation now, and the reminder itself. */
export function useNudge(type: ConversationType, id: string) {
  const {
    data: nudgeRequestStatus,
    error,
    isValidating,
    refresh,
    updateLocal,
  } = useApi(`nudge_${type}_${id}`, () => fetchStatus(type, id));
  const [isSending, setSending] = useState(false);
  const userId = useUserId();

  const nudge = useCallback(async () => {
    setSending(true);
    const result = await NudgeApi.nudge(type, id);
    const status = result.data?.nudgeRequestStatus;
    if (result.error) {
      logError(result.error, `[useNudge] Error Nudging for the user: ${userId}`);
    } else if (status) await updateLocal(received(status));
    else void refresh();
    setSending(false);
    return { error: result.error };
  }, [type, id, userId, updateLocal, refresh]);

  const onTimesUp = useCallback(
    () =>
      updateLocal(received({ status: 'enabled', disabledInSeconds: 0, reason: 'time_up' }), true),
    [updateLocal],
  );

  // An enabled button stays usable while its status is fetched again.
  const isChecking = isValidating && nudgeRequestStatus?.disabledInSeconds !== 0;
  return { nudgeRequestStatus, error, loading: isSending || isChecking, nudge, onTimesUp };
}
