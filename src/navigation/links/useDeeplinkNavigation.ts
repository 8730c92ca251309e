import { useCallback } from 'react';

import { useDeferredData } from '@/core/attribution';
import { logWarn } from '@/core/logging';
import { useProfile } from '@/core/profile';

import { useScreenNavigation } from '../routes';
import type { DeeplinkTarget } from './deeplinkTarget';
import { openTarget, unsupported } from './openTarget';

/**
 * Opens the screen that a link leads to; false when it has none. `source` names the way in, such as
 * "push".
 */
export function useDeeplinkNavigation({ source }: { source: string }) {
  const navigation = useScreenNavigation();
  const { pairingCompleted } = useProfile().profile;
  const { deferredData, setDeferredData } = useDeferredData();
  const { shouldIgnore } = deferredData;

  return useCallback(
    async (target: DeeplinkTarget): Promise<boolean> => {
      const { destination, id, meta } = target;
      try {
        if (destination === 'pairing') {
          if (pairingCompleted) throw unsupported(target);
          if (shouldIgnore) return true;
          // The screen reads the code as soon as it opens.
          if (meta?.pairingCode) setDeferredData({ partnerPairingCode: meta.pairingCode });
        }
        openTarget(navigation, target, source);
        return true;
      } catch (error) {
        logWarn(`Deep linking error: ${error}`, { destination, id, meta });
        return false;
      }
    },
    [navigation, pairingCompleted, setDeferredData, shouldIgnore, source],
  );
}
