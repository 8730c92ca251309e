import { useMemo } from 'react';

import { useGetFromApiCache } from '@/core/cache';
import { logWarn } from '@/core/logging';
import { useAlert } from '@/navigation/alerts';
import type { ConnectionMeterAnswer } from '@contract/connectionMeter';

import { METER_MAX_VALUE } from './meterLevels';
import { METER_KEY } from './useConnectionMeter';

/** Called when the banner has gone, or at once when there was nothing to show. */
type OnHide = (wasShown: boolean) => void;

/** Tells of a rise of the user's meter: for the first time with a walk-through. */
export function useMeterUpdates() {
  const { connectionMeterProgress, connectionMeterOnboarding, hideAlert } = useAlert();
  const getFromCache = useGetFromApiCache();

  return useMemo(() => {
    const show =
      (
        banner: typeof connectionMeterProgress,
        attempt: string,
        isWorthIt: (score: number, by: number) => boolean,
      ) =>
      (newScore: number, onHide: OnHide = () => undefined) => {
        const meter = getFromCache<ConnectionMeterAnswer>(METER_KEY);
        if (!meter) logWarn(`[ConnectionMeter] trying to ${attempt} without meter loaded`);
        const score = meter?.userConnectionMeter.score ?? 0;
        const incrementBy = newScore - score;
        if (!meter || !isWorthIt(score, incrementBy)) return onHide(false);
        banner({ incrementBy, onHide: () => onHide(true) });
      };
    return {
      showMeterUpdate: show(
        connectionMeterProgress,
        'update meter',
        (score, incrementBy) => score < METER_MAX_VALUE || incrementBy !== 0,
      ),
      showFirstInteractionOnboarding: show(
        connectionMeterOnboarding,
        'show the onboarding',
        () => true,
      ),
      closeOnboarding: hideAlert,
    };
  }, [connectionMeterProgress, connectionMeterOnboarding, hideAlert, getFromCache]);
}
