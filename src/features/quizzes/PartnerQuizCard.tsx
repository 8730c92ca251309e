import { memo } from 'react';

import {
  Column,
  CroppedImage,
  FittedLabel,
  Image,
  ImageIcon,
  imageToSource,
  Label,
  Row,
} from '@/components';
import { quizzesAreEqual, useTrackData, valuesToKeysAreEqual } from '@/content/rules';
import { useAnalytics } from '@/core/analytics';
import { useTranslation } from '@/core/texts';
import { Colors, useAppDimensions } from '@/core/theme';
import { CompletedIcon, ConversationCard, type CardPlace } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuizRecord } from '@contract/content';

export interface PartnerQuizCardProps extends QuizRecord, CardPlace {
  /** Shows below the card how many users have answered. */
  showCount?: boolean;
  answeredCount?: number;
}

const texts = {
  start: 'weekly-quiz.start_quiz_cta',
  nudge: 'weekly-quiz.tap_to_nudge_cta',
  view: 'weekly-quiz.tap_to_view_cta',
  discuss: 'weekly-quiz.discuss_answers',
} as const;

function Picture({ cover, image, carousel }: PartnerQuizCardProps) {
  const { coverRatio, imageRatio, imageCarouselRatio } = useAppDimensions();
  if (cover?.url) {
    return (
      <Image
        source={{ uri: cover.url }}
        placeholder={false}
        style={{ position: 'absolute', top: 2, right: 0, bottom: 0, aspectRatio: coverRatio }}
      />
    );
  }
  return (
    <CroppedImage
      background
      crop="top"
      aspectRatio={carousel ? imageCarouselRatio : imageRatio}
      source={imageToSource(image)}
      placeholderColor={Colors.passion3}
    />
  );
}

export const PartnerQuizCard = memo(
  function PartnerQuizCard(props: PartnerQuizCardProps) {
    const { id, title, heading, contentTopic, numberOfQuestions } = props;
    const { source, carousel, disabled, showCount, answeredCount } = props;
    const t = useTranslation();
    const analytics = useAnalytics();
    const { goToQuizIntro, goToQuizResults } = useScreenNavigation();

    const hasUserAnswer = props.userHappiness !== undefined;
    const hasPartnerAnswer = props.partnerHappiness !== undefined;
    const trackData = useTrackData({ item: props, type: 'quiz' }, source);
    const open = () => {
      if (!hasUserAnswer) return goToQuizIntro(id, source);
      analytics.track('conversation_opened', trackData);
      goToQuizResults(id);
    };

    return (
      <ConversationCard
        kind="quiz"
        item={props}
        {...{ source, carousel, disabled, texts, hasUserAnswer, hasPartnerAnswer }}
        hasNews={hasPartnerAnswer && !props.viewed}
        onPress={open}
        answeredCount={showCount ? answeredCount : undefined}
      >
        <Column inline="fg:1 ov:hidden bg:@passion3 btlr:4 btrr:4">
          <Picture {...props} />
          <Column inline="fg:1 mxw:62% pt:14 pb:10 pl:16">
            <Label caption1Bold numberOfLines={1} inline="o:0.6">
              {[t('weekly-quiz.quiz_tag'), contentTopic?.name].filter(Boolean).join(' • ')}
            </Label>
            <FittedLabel title2Bold numberOfLines={3} inline="mt:4">
              {heading || title}
            </FittedLabel>
            {hasUserAnswer ? (
              <CompletedIcon inline="mt:auto" />
            ) : (
              <Row inline="mt:auto">
                <ImageIcon icon="happiness5Icon" size={18} />
                <Label
                  caption1Bold
                  inline="ml:6"
                  tr="conversations.quiz_question_count"
                  trOptions={{ total: numberOfQuestions }}
                />
              </Row>
            )}
          </Column>
        </Column>
      </ConversationCard>
    );
  },
  (before, after) =>
    quizzesAreEqual(before, after) &&
    valuesToKeysAreEqual(before, after, [
      'current',
      'answeredCount',
      'showCount',
      'carousel',
      'source',
      'disabled',
    ]),
);
