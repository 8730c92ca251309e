import { useEffect, useState, type ComponentProps } from 'react';

import { Loading, type PageProps } from '@/components';
import { useDailyQuestion } from '@/content/questions';
import { useAnalytics } from '@/core/analytics';
import { useDeferredData } from '@/core/invitation';
import { logWarn } from '@/core/logging';
import { Colors } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { PairingFlow, usePairingStatus } from '@/features/pairing';
import { ONBOARDING_QUESTION_ID } from '@/lib/config';

import { OnboardingQuestion } from '../conversation/OnboardingQuestion';
import { OnboardingWithConversation } from '../conversation/OnboardingWithConversation';
import type { Start } from '../progress';

type Props = Pick<PageProps, 'next' | 'isVisible'> & Start;

const conversationPages = { Animation: OnboardingWithConversation, Question: OnboardingQuestion };

/** The time limit for loading the first question. Pairing waits for it, since it determines the pages. */
const QUESTION_MS = 5000;

function PairingWithQuestion(props: ComponentProps<typeof PairingFlow>) {
  const { isVisible } = props;
  const { question, loading } = useDailyQuestion(ONBOARDING_QUESTION_ID, { marksViewed: false });
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isVisible || !loading) return undefined;
    const timer = setTimeout(() => setLate(true), QUESTION_MS);
    return () => clearTimeout(timer);
  }, [isVisible, loading]);

  if (loading && !isLate) return <Loading contain transparent color={Colors.primaryColor} />;
  return (
    <PairingFlow
      {...props}
      showConversation
      question={question}
      conversationPages={conversationPages}
    />
  );
}

/** Pairing, which the user can skip. */
export function OnboardingPairing({ next, isVisible, isNewUser }: Props) {
  const analytics = useAnalytics();
  const { setDeferredData } = useDeferredData();
  // Not requested before the page is visible, as the network may be back by then.
  const { error } = usePairingStatus({
    isOff: !isVisible,
    onFailure: () => {
      logWarn('[Onboarding] failed to load pairing status');
      analytics.track('error_shown', { source: 'pairing' });
      next();
    },
  });
  const goOn = () => {
    // If the status can't be fetched, the user hasn't seen an invitation. It is then opened after the onboarding.
    if (!error) setDeferredData({ wasOffered: true });
    next();
  };
  const { hasConversationInOnboarding } = useFeatures();
  const Flow = hasConversationInOnboarding ? PairingWithQuestion : PairingFlow;
  return (
    <Flow
      source="onboarding"
      canExit={false}
      isVisible={isVisible}
      isNewUser={isNewUser}
      onFinished={goOn}
    />
  );
}
OnboardingPairing.displayName = 'OnboardingPairing';
