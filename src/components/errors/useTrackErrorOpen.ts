import { useEffect } from 'react';

import { useTrackOpen } from '@/core/analytics';
import { logError } from '@/core/logging';

/** Reports an error view: the event once, the log entry for every error it shows. */
export function useTrackErrorOpen(type: string, source?: string, error?: unknown) {
  useTrackOpen('error_shown', { type, source, error });
  useEffect(() => {
    if (error) logError(error, `Error shown in ${source}`);
  }, [error, source]);
}
