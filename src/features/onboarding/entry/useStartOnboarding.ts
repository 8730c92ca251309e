import { useCallback, useEffect, useState } from 'react';

import { hasPushNotificationPermissions } from '@/core/notifications';
import type { SignInOutcome } from '@/features/accounts';

import { loadProgress, saveProgress, useFinishOnboarding, type Start } from '../progress';

/** Whether a returning user needs none of the onboarding pages. */
export const isOnboarded = (
  { isNewUser, profile, onboarding }: SignInOutcome,
  hasPrompted: boolean,
): boolean =>
  hasPrompted &&
  !isNewUser &&
  !onboarding?.needsMarketingConsent &&
  Boolean(profile?.pairingCompleted && profile.attribution);

/** Adds what an earlier start has stored: the service sends some of it only once. */
function resumed({ isNewUser, onboarding }: SignInOutcome): Start {
  const earlier = loadProgress();
  return {
    isNewUser: isNewUser || earlier.isNewUser === true,
    onboarding: onboarding ?? earlier.onboarding,
  };
}

/** Finishes the onboarding after a sign-in, or begins it. */
export function useStartOnboarding() {
  const finishOnboarding = useFinishOnboarding();
  const [begun, setBegun] = useState<{ start: Start; onShown: () => void }>();
  useEffect(() => begun?.onShown(), [begun]);

  /** Resolves once the pages are drawn. */
  const startOnboarding = useCallback(
    async (outcome: SignInOutcome) => {
      const start = resumed(outcome);
      const { hasPrompted } = await hasPushNotificationPermissions();
      if (isOnboarded({ ...outcome, ...start }, hasPrompted)) return finishOnboarding();
      saveProgress(start);
      await new Promise<void>(onShown => setBegun({ start, onShown }));
    },
    [finishOnboarding],
  );

  return { start: begun?.start, startOnboarding };
}
