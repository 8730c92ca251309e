import type { PageProps } from '@/components';
import { useDailyQuestion } from '@/content/questions';
import { useFeatures } from '@/core/toggles';
import { PairingFlow } from '@/features/pairing';
import { ONBOARDING_QUESTION_ID } from '@/lib/config';

import { OnboardingQuestion } from '../conversation/OnboardingQuestion';
import { OnboardingWithConversation } from '../conversation/OnboardingWithConversation';
import type { Start } from './start';

type Props = Pick<PageProps, 'next'> & Start;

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
export function OnboardingPairing({ next, isNewUser }: Props) {
  const { hasConversationInOnboarding } = useFeatures();
  const Flow = hasConversationInOnboarding ? PairingWithQuestion : PairingFlow;
  return <Flow source="onboarding" canExit={false} isNewUser={isNewUser} onFinished={next} />;
}
OnboardingPairing.displayName = 'OnboardingPairing';
