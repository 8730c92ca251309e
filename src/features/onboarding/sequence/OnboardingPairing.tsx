import type { PageProps } from '@/components';
import { useDailyQuestion } from '@/content/questions';
import { useDeferredData } from '@/core/attribution';
import { useFeatures } from '@/core/toggles';
import { PairingFlow } from '@/features/pairing';
import { ONBOARDING_QUESTION_ID } from '@/lib/config';

import { OnboardingQuestion } from '../conversation/OnboardingQuestion';
import { OnboardingWithConversation } from '../conversation/OnboardingWithConversation';
import type { Start } from './start';
import { usePairingFailure } from './usePairingFailure';

type Props = Pick<PageProps, 'next' | 'isVisible'> & Start;

const conversationPages = { Animation: OnboardingWithConversation, Question: OnboardingQuestion };

function PairingWithQuestion(props: React.ComponentProps<typeof PairingFlow>) {
  const { question } = useDailyQuestion(ONBOARDING_QUESTION_ID, { marksViewed: false });
  return (
    <PairingFlow
      {...props}
      showConversation
      question={question}
      conversationPages={conversationPages}
    />
  );
}

/** The way to a partner, which may be put off. */
export function OnboardingPairing({ next, isVisible, isNewUser }: Props) {
  const { setDeferredData } = useDeferredData();
  const goOn = () => {
    setDeferredData({ wasOffered: true });
    next();
  };
  usePairingFailure(isVisible, next);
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
