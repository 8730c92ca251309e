import type { PageProps } from '@/components';
import { useFeatures } from '@/core/toggles';
import { PairingFlow } from '@/features/pairing';

import type { Start } from './start';

/** The way to a partner, which may be put off. */
export function OnboardingPairing({ next, isNewUser }: Pick<PageProps, 'next'> & Start) {
  const { hasConversationInOnboarding } = useFeatures();
  return (
    <PairingFlow
      source="onboarding"
      canExit={false}
      isNewUser={isNewUser}
      showConversation={hasConversationInOnboarding}
      onFinished={next}
    />
  );
}
OnboardingPairing.displayName = 'OnboardingPairing';
