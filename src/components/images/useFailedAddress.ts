import { useEffect, useState } from 'react';

import { onReconnect } from '@/services/network';

/**
 * Whether a picture has failed to load, and a function that reports it. The picture is tried again when the
 * device is back online.
 */
export function useFailedAddress(address: string | undefined) {
  const [failed, setFailed] = useState<string>();
  const hasFailed = failed !== undefined && failed === address;
  useEffect(() => {
    if (hasFailed) return onReconnect(() => setFailed(undefined));
  }, [hasFailed]);
  return { hasFailed, fail: () => setFailed(address) };
}
