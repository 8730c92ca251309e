import { useMemo } from 'react';

import { ConnectionMeterApi } from '@/core/api';
import { useApi, useGetFromApiCache } from '@/core/cache';
import { logWarn } from '@/core/logging';
import { useFeatures } from '@/core/toggles';
import { useAlert } from '@/navigation/alerts';
import type { ConnectionMeterReply } from '@contract/progress';

/** Below it a meter is low. */
const METER_LOW_THRESHOLD = 33;
export const METER_MAX_VALUE = 100;

export const isLow = (score: number) => score < METER_LOW_THRESHOLD;

export enum ConnectionMeterStatus {
  BothLow = 'connection-meter.status_modal-both_low',
  UserLow = 'connection-meter.status_modal-user_low',
  PartnerLow = 'connection-meter.status_modal-partner_low',
  BothMax = 'connection-meter.status_modal-both_max',
  UserMax = 'connection-meter.status_modal-user_max',
  PartnerMax = 'connection-meter.status_modal-partner_max',
  Medium = 'connection-meter.status_modal-medium',
}

const { BothLow, UserLow, PartnerLow, BothMax, UserMax, PartnerMax, Medium } =
  ConnectionMeterStatus;

/** The status to show for the two meters. A low one takes precedence over a full one. */
export function meterStatus(user?: number, partner?: number): ConnectionMeterStatus {
  if (user === undefined || partner === undefined) return Medium;
  if (isLow(user)) return isLow(partner) ? BothLow : UserLow;
  if (isLow(partner)) return PartnerLow;
  if (user === METER_MAX_VALUE) return partner === METER_MAX_VALUE ? BothMax : UserMax;
  return partner === METER_MAX_VALUE ? PartnerMax : Medium;
}

const METER_KEY = '/connectionMeter';

const emptyMeter: ConnectionMeterReply = {
  userConnectionMeter: { userId: '', score: 0 },
  partnerConnectionMeter: { userId: '', score: 0 },
};

async function fetchMeter() {
  const { data, error } = await ConnectionMeterApi.data();
  if (!data) throw new Error(`Error fetching connection meter data ${error ?? ''}`);
  return data;
}

/** The connection meters of both partners. Without the feature nothing is fetched, and both are 0. */
export function useConnectionMeter() {
  const { hasConnectionMeter } = useFeatures();
  const connectionMeter = useApi(hasConnectionMeter ? METER_KEY : null, fetchMeter);
  return hasConnectionMeter
    ? connectionMeter
    : { ...connectionMeter, data: emptyMeter, loading: false };
}

/** The scores of both meters, for banners. These only show while users have the feature. */
export const useKnownMeter = (): ConnectionMeterReply =>
  useApi(METER_KEY, fetchMeter).data ?? emptyMeter;

/** Called when the banner has gone, or at once when there was nothing to show. */
type OnHide = (wasShown: boolean) => void;

/** Shows a banner when the user's meter rises, the first time with an explanation. */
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
        const meter = getFromCache<ConnectionMeterReply>(METER_KEY);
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
