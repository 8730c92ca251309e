import type { ReactNode } from 'react';

import { useAdjustGlobal, useTrackPairing } from '@/core/attribution';
import { useOnRestart, useSkipFirstRenderEffect } from '@/core/hooks';
import { logError } from '@/core/logging';
import { hasPushNotificationPermissions } from '@/core/notifications';
import { updateUserProperties } from '@/core/outsideServices';
import { useCurrentPairing, useUnsentAnswers } from '@/core/profile';

import { usePairingDeeplinks } from '../links/usePairingDeeplinks';
import { AppLoading } from '../start/CoreInitializer';
import { useHasOtherTabTakenOver } from './useHasOtherTabTakenOver';

const update = (properties: Parameters<typeof updateUserProperties>[0]) =>
  updateUserProperties(properties).catch(error =>
    logError(error, 'Could not update the user properties'),
  );

/** Updates the user properties that outside services keep. */
export function useGlobalUserPropertyUpdates() {
  const { isTwained, coupleId } = useCurrentPairing();
  useSkipFirstRenderEffect(() => {
    update({ twained: isTwained ? 'twained' : 'untwained', coupleId });
  }, [isTwained]);

  useOnRestart(async () => {
    const { notificationsEnabled } = await hasPushNotificationPermissions();
    update({ hasPush: String(notificationsEnabled) });
  });
}

/** Runs from the app's start, whether or not a user is signed in. The hooks run in this order. */
export function useGlobalNavigationEvents() {
  useAdjustGlobal();
  useTrackPairing();
  useGlobalUserPropertyUpdates();
  usePairingDeeplinks();
  useUnsentAnswers();
}

export function GlobalEventsProvider({ children }: { children: ReactNode }) {
  useGlobalNavigationEvents();
  return useHasOtherTabTakenOver() ? <AppLoading /> : children;
}
