import { useCallback, useEffect, useRef } from 'react';

import { ChatApi } from '@/core/api';
import { useOnRestart } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { sleep } from '@/lib/utils';

const TRIES = 9;
const FIRST_WAIT_MS = 400;

/** Makes the service create the chat channels for a couple's earlier conversations, once per couple. */
export function useRunBackfillIfNeeded() {
  const { isTwained, coupleId } = useCurrentPairing();
  const { settings, saveSettings } = useSettings();
  const savedId = settings.coupleBackfillData?.coupleId;
  const isOutdated = savedId !== undefined && (!isTwained || savedId !== coupleId);

  /** The couple whose channels are missing. */
  const missing = useRef<string>(undefined);
  const isRunning = useRef(false);
  const run = useCallback(async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    for (let tries = 0; tries < TRIES && missing.current; tries += 1) {
      if (tries) await sleep(FIRST_WAIT_MS * 2 ** (tries - 1));
      const { data } = await ChatApi.ensureConversationChannels();
      if (data?.completedAt && data.coupleId === missing.current) {
        missing.current = undefined;
        await saveSettings({ coupleBackfillData: data });
      }
    }
    isRunning.current = false;
  }, [saveSettings]);

  useEffect(() => {
    if (isOutdated) void saveSettings({ coupleBackfillData: undefined });
  }, [isOutdated, saveSettings]);
  useEffect(() => {
    missing.current = isTwained && savedId !== coupleId ? coupleId : undefined;
    void run();
    return () => void (missing.current = undefined);
  }, [run, isTwained, coupleId, savedId]);
  useOnRestart(() => void run());
}
