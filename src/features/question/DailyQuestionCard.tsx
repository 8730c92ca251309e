import { memo } from 'react';

import { Column, FittedLabel, Gradient, Image, ImageIcon, Label, Row } from '@/components';
import {
  questionsAreEqual,
  useGetIsGuidedConversation,
  valuesToKeysAreEqual,
} from '@/content/rules';
import { useTranslation } from '@/core/texts';
import { Colors, withAlpha } from '@/core/theme';
import { CompletedIcon, ConversationCard, type CardPlace } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuestionRecord } from '@contract/content';

export interface DailyQuestionCardProps extends QuestionRecord, CardPlace {
  /** Shows below the card how many users have answered. */
  showCount?: boolean;
  /** By default, a press opens the question of the card. */
  open?: () => void;
}

const texts = {
  start: 'daily-question.tap_to_answer_cta',
  nudge: 'daily-question.tap_to_nudge_cta',
  view: 'daily-question.tap_to_view_cta',
  discuss: 'daily-question.discuss_answers',
} as const;

/** A daily question as a card in a list. If it has an expert's video, it is in the expert's colour. */
export const DailyQuestionCard = memo(
  function DailyQuestionCard(props: DailyQuestionCardProps) {
    const { id, source, carousel, disabled, showCount, answeredCount, unreadCount } = props;
    const { hasUserAnswer, hasPartnerAnswer, hasNonViewedAnswer } = props;
    const { goToQuestion } = useScreenNavigation();
    const { open = () => goToQuestion(id, source) } = props;
    return (
      <ConversationCard
        kind="question"
        item={props}
        {...{ source, carousel, disabled, texts, hasUserAnswer, hasPartnerAnswer }}
        hasNews={hasNonViewedAnswer}
        onPress={open}
        news={unreadCount ? <UnreadMessages count={unreadCount} /> : null}
        answeredCount={showCount ? answeredCount : undefined}
      >
        <Question {...props} />
      </ConversationCard>
    );
  },
  (before, after) =>
    questionsAreEqual(before, after) &&
    valuesToKeysAreEqual(before, after, [
      'answeredCount',
      'unreadCount',
      'showCount',
      'carousel',
      'source',
      'disabled',
    ]),
);

const shade = [withAlpha(Colors.dark, 0.725), withAlpha(Colors.dark, 0.675)] as const;

function Question(props: DailyQuestionCardProps) {
  const { question, image, guide, topics, hasUserAnswer } = props;
  const t = useTranslation();
  const expert = useGetIsGuidedConversation()(props) ? guide : undefined;
  const tag = t(expert ? 'guided-conversations.question_tag' : 'daily-question.question_tag');
  const duration = useFormatDuration(expert?.videoDuration);
  return (
    <Column
      inline="fg:1 pt:14 pb:10 ph:16 btlr:4 btrr:4 ov:hidden"
      style={{ backgroundColor: expert?.author.color.hex ?? Colors.dark }}
    >
      {expert ? null : (
        <Image image={image} placeholder={false} inline="@abs">
          <Gradient overlay colors={shade} />
        </Image>
      )}
      <Label caption1Bold white numberOfLines={1} inline="o:0.8">
        {[tag, topics[0]?.name].filter(Boolean).join(' • ')}
      </Label>
      <Row top inline={expert ? 'mt:12' : 'mt:6'}>
        {expert ? <Image image={expert.image} inline="w:80 h:80 br:4 mr:16" /> : null}
        <FittedLabel title2Bold white numberOfLines={3} inline="f:1">
          {question}
        </FittedLabel>
      </Row>
      {hasUserAnswer ? <CompletedIcon white inline="mt:auto" /> : null}
      {expert && !hasUserAnswer ? (
        <Row inline="mt:auto">
          <ImageIcon icon="videoIcon" size={20} light />
          <Label caption1Bold white inline="ml:4">
            {duration}
          </Label>
        </Row>
      ) : null}
    </Column>
  );
}

const UnreadMessages = ({ count }: { count: number }) => (
  <Row>
    <Column inline="@center h:24 mnw:24 br:12 ph:4 mr:4 bg:@highlight">
      <Label callout white>
        {count}
      </Label>
    </Column>
    <Label
      callout
      numberOfLines={1}
      inline="fs:1"
      tr={count === 1 ? 'daily-question.new_message' : 'daily-question.new_messages'}
    />
  </Row>
);

/** A video's length in whole minutes, but at least one. */
function useFormatDuration(seconds?: number) {
  const t = useTranslation();
  if (!seconds) return undefined;
  if (seconds < 60) return t('guided-conversations.timestamp_seconds', { seconds });
  return t('guided-conversations.timestamp_minute', { count: Math.floor(seconds / 60) });
}
