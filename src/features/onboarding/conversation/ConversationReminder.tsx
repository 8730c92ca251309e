import { useEffect } from 'react';

import { Button, Card, Column, Image, ImageIcon, Label } from '@/components';
import { ImageSources } from '@/components/pictures';
import { useScreenFocused } from '@/components/system/useScreenFocused';
import { useDailyQuestion } from '@/content/questions';
import { useCurrentPairing } from '@/core/profile';
import { ItemKeys, usePersistedState } from '@/core/settings';
import { useFeatures } from '@/core/toggles';
import { ONBOARDING_QUESTION_ID } from '@/lib/config';
import { useEffectEvent } from '@/lib/hooks';
import { useModalManager } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuestionRecord } from '@contract/content';

/** The user sees the screen first. */
const DELAY_MS = 1000;

interface Props {
  question: string;
  partnerName: string;
  onNavigate: () => void;
}

function ConversationInOnboardingModal({ question, partnerName, onNavigate }: Props) {
  const { hide } = useModalManager();
  const view = () => {
    hide();
    onNavigate();
  };
  return (
    <Card inline="p:20">
      <Image
        source={ImageSources.NOTIFICATION_ASSET}
        resizeMode="contain"
        placeholder={false}
        inline="w:100% ar:1.36"
      />
      <Label
        title2Bold
        center
        tr="onboarding-conversation.modal_title"
        trOptions={{ name: partnerName }}
        accessibilityRole="header"
        inline="mt:20"
      />
      <Label
        body
        center
        tr="onboarding-conversation.modal_content"
        trOptions={{ name: partnerName, question }}
        inline="mt:10 mb:20"
      />
      <Button tr="onboarding-conversation.modal_cta" onPress={view} />
      <Column inline="pos:absolute t:16 r:16">
        <ImageIcon icon="closeIcon" hitSlop={20} onPress={hide} />
      </Column>
    </Card>
  );
}

/**
 * A component of its own, so that the question is fetched only while needed. It must not
 * mark the partner's answer as seen.
 */
function PartnersAnswer({ onAnswered }: { onAnswered: (question: QuestionRecord) => void }) {
  const { question } = useDailyQuestion(ONBOARDING_QUESTION_ID, { marksViewed: false });
  const isReady = Boolean(question?.hasUserAnswer && question.hasPartnerAnswer);
  const reportAnswer = useEffectEvent(() => question && onAnswered(question));
  useEffect(() => {
    if (isReady) reportAnswer();
  }, [isReady]);
  return null;
}

/**
 * Opens the partner's answer to the first question, which the user answered before pairing. Rendered next to
 * the Today tab, and only while there is an answer to wait for.
 */
export function ConversationReminder() {
  const { hasConversationInOnboarding } = useFeatures();
  const { isTwained, partnerName } = useCurrentPairing();
  const [isPending, setPending] = usePersistedState<boolean>(ItemKeys.conversationInOnboarding);
  const { show } = useModalManager();
  const { goToQuestion } = useScreenNavigation();
  // A link or push may have opened the question itself, on top of the Today tab.
  const isFocused = useScreenFocused();
  if (!hasConversationInOnboarding || !isTwained || !isPending || !isFocused) return null;

  const remind = ({ question, hasNonViewedAnswer }: QuestionRecord) => {
    setPending(false);
    if (!hasNonViewedAnswer) return;
    show(
      <ConversationInOnboardingModal
        question={question}
        partnerName={partnerName}
        onNavigate={() => goToQuestion(ONBOARDING_QUESTION_ID, 'conversation-onboarding')}
      />,
      DELAY_MS,
    );
  };
  return <PartnersAnswer onAnswered={remind} />;
}
