import { memo } from 'react';

import {
  Card,
  Column,
  CroppedImage,
  FittedLabel,
  Image,
  ImageIcon,
  imageToSource,
  Label,
  Row,
} from '@/components';
import { useSinglePress } from '@/components/pressing/throttle';
import { useUnbookmark } from '@/content/bookmarks';
import { quizzesAreEqual, useTrackData, valuesToKeysAreEqual } from '@/content/rules';
import { useAnalytics } from '@/core/analytics';
import { useTranslation } from '@/core/texts';
import { Colors, useAppDimensions } from '@/core/theme';
import {
  AnsweredCounter,
  BookmarkCardIcon,
  CardFooter,
  CompletedIcon,
  useCardSize,
} from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuizRecord } from '@contract/content';

export interface PartnerQuizCardProps extends QuizRecord {
  /** Where the card is shown, such as "home". */
  source: string;
  carousel?: boolean;
  showCount?: boolean;
  answeredCount?: number;
  disabled?: boolean;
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

/** One quiz in a list. */
export const PartnerQuizCard = memo(
  function PartnerQuizCard(props: PartnerQuizCardProps) {
    const { id, title, heading, contentTopic, numberOfQuestions, source } = props;
    const { carousel = false, showCount = false, answeredCount, disabled = false } = props;
    const t = useTranslation();
    const analytics = useAnalytics();
    const unbookmark = useUnbookmark();
    const size = useCardSize(carousel);
    const { goToQuizIntro, goToQuizResults } = useScreenNavigation();

    const hasUserAnswer = props.userHappiness !== undefined;
    const hasPartnerAnswer = props.partnerHappiness !== undefined;
    const trackData = useTrackData({ item: props, type: 'quiz' }, source);
    const open = useSinglePress(() => {
      if (!hasUserAnswer) return goToQuizIntro(id, source);
      analytics.track('conversation_opened', trackData);
      goToQuizResults(id);
    });

    return (
      <Column>
        <Card
          onPress={open}
          disabled={disabled}
          testID={`quiz_card_${source}`}
          inline="ov:hidden"
          style={size}
        >
          <Column inline="f:1 ov:hidden bg:@passion3 btlr:4 btrr:4">
            <Picture {...props} />
            <Column inline="f:1 mxw:62% pt:14 pb:10 pl:16">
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
          <CardFooter
            texts={texts}
            onPress={open}
            hasUserAnswer={hasUserAnswer}
            hasPartnerAnswer={hasPartnerAnswer}
            hasNews={hasPartnerAnswer && !props.viewed}
          >
            <BookmarkCardIcon
              bookmarked={props.bookmarked}
              onPress={() => unbookmark(id, 'quiz', 'home')}
            />
          </CardFooter>
        </Card>
        {showCount ? <AnsweredCounter count={answeredCount} /> : null}
      </Column>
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
