import {
  Banner,
  Button,
  Column,
  FadeIn,
  Filler,
  Gap,
  Image,
  ImageIcon,
  Label,
  Pressable,
  Row,
  ScrollView,
  SlideInBottom,
  StatusBar,
  type PageProps,
} from '@/components';
import { useDailyQuestion } from '@/content/questions';
import { useCurrentPairing } from '@/core/profile';
import { ItemKeys, usePersistedState } from '@/core/settings';
import { AnswerBar, EvidenceModal, QuestionAnswers } from '@/features/question';
import { useModalManager } from '@/navigation/modals';
import type { QuestionRecord } from '@contract/content';

interface HeaderProps extends Pick<QuestionRecord, 'question' | 'evidence' | 'image'> {
  onSkip?: () => void;
}

function Header({ question, evidence, image, onSkip }: HeaderProps) {
  const { show } = useModalManager();
  return (
    <Column inline="bg:@primaryColor pb:16">
      <StatusBar light />
      <Image image={image} placeholder={false} inline="@fill" />
      <Column inline="@fill bg:@dark/40" />
      <Gap top />
      {onSkip ? (
        <Pressable onPress={onSkip} hitSlop={12} inline="as:flex-end mh:20 h:50 jc:center">
          <Label callout white tr="interests.skip_cta" />
        </Pressable>
      ) : (
        <Filler height={80} />
      )}
      <Label title2Bold white accessibilityRole="header" inline="mh:20">
        {question.trim()}
      </Label>
      <Pressable
        testID="evidence_dropdown_cta"
        disabled={!evidence}
        onPress={() => evidence && show(<EvidenceModal evidence={evidence} />)}
        inline="mh:20 mt:16"
      >
        <Row inline="jc:space-between pv:10 ph:14 br:4 bg:@light/20">
          <Label caption1Bold white tr="daily-question.evidence" />
          <ImageIcon icon="addIcon" rotate={270} size={20} light />
        </Row>
      </Pressable>
    </Column>
  );
}

interface Props extends Partial<Pick<PageProps, 'isVisible' | 'next'>> {
  question: QuestionRecord;
  canSkip: boolean;
}

/** The couple's first question, answered while pairing. */
export function OnboardingQuestion({ question, canSkip, isVisible = false, next }: Props) {
  const { isTwained } = useCurrentPairing();
  const [, remind] = usePersistedState<boolean>(ItemKeys.conversationInOnboarding);
  const { hasUserAnswer, hasPartnerAnswer } = question;
  const marksViewed = isVisible && hasUserAnswer && hasPartnerAnswer;
  const { addAnswer } = useDailyQuestion(question.id, { marksViewed });
  const goOn = () => next?.();

  const send = (text: string) => {
    void addAnswer(text);
    // The partner's answer can only be read after pairing, so remind the user of it then.
    if (!isTwained) remind(true);
  };

  return (
    <Column inline="f:1 bg:@backgroundColor">
      <Header {...question} onSkip={canSkip ? goOn : undefined} />
      <ScrollView contentContainerStyle={{ paddingBottom: 20 }}>
        <QuestionAnswers item={question} onPair={goOn} />
        <FadeIn visible={hasUserAnswer && hasPartnerAnswer} duration={250} inline="mt:20">
          <Banner icon="doneIcon" tr="onboarding-conversation.next_steps">
            <Button tr="partner-pairing.name_cta" inline="mt:16" onPress={goOn} />
          </Banner>
        </FadeIn>
      </ScrollView>
      <SlideInBottom visible={hasUserAnswer && !hasPartnerAnswer}>
        <Button tr="partner-pairing.welcome_cta" inline="mh:20" onPress={goOn} />
        <Gap bottom />
      </SlideInBottom>
      {hasUserAnswer ? null : <AnswerBar id={question.id} send={send} isVisible={isVisible} />}
    </Column>
  );
}
OnboardingQuestion.displayName = 'OnboardingConversationQuestion';
