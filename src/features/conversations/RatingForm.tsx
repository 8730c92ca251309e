import { Column, FadeIn, ImageIcon, Label, Pill, Pressable, Row } from '@/components';
import type { FeedbackOption } from '@/content/rules';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { toggleItem } from '@/lib/utils';
import type { FeedbackReason } from '@contract/content';

export interface Rating {
  /** Absent until a thumb is chosen. */
  bringsUsTogether?: boolean;
  reasons: FeedbackReason[];
}

interface Props {
  rating: Rating;
  onChange: (changes: Partial<Rating>) => void;
  options: FeedbackOption[];
  onSubmit: () => void;
}

/** Thumbs up or down. After a thumbs-down it asks for reasons. */
export function RatingForm({ rating, onChange, options, onSubmit }: Props) {
  const t = useTranslation();
  const { bringsUsTogether, reasons } = rating;
  const toggle = (reason: FeedbackReason) => onChange({ reasons: toggleItem(reasons, reason) });
  const choose = (answer: boolean) => onChange({ bringsUsTogether: answer });

  return (
    <Column inline="mh:20 mt:40">
      <Label title2 tr="conversations.conversation_ratings_help_us" inline="mb:20" />
      <Column inline="bg:@primaryColorLight br:4 p:20">
        <Label
          callout
          semibold
          center
          tr="conversations.conversation_ratings_bring_you_together"
          inline="mb:20"
        />
        <Row
          inline="jc:center"
          role="radiogroup"
          aria-label={t('conversations.conversation_ratings_bring_you_together')}
        >
          <Thumb isUp={false} isChosen={bringsUsTogether === false} onChoose={choose} />
          <Thumb isUp isChosen={bringsUsTogether === true} onChoose={choose} />
        </Row>
        <FadeIn visible={bringsUsTogether === false} inline="mt:30">
          <Label
            caption1Bold
            center
            tr="conversations.conversation_ratings_improve"
            inline="mb:12"
          />
          <Row inline="fw:wrap jc:center">
            {options.map(({ tr, value }) => (
              <Pill
                key={value}
                white
                autoMargin={false}
                tr={tr}
                selected={reasons.includes(value)}
                inline="m:8 @cardShadow"
                onPress={() => toggle(value)}
              />
            ))}
          </Row>
        </FadeIn>
        {bringsUsTogether === undefined ? null : (
          <Pressable onPress={onSubmit} hitSlop={12} inline="as:center mt:30">
            <Label
              callout
              semibold
              color={Colors.primaryColor}
              tr="conversations.conversation_ratings_submit"
            />
          </Pressable>
        )}
      </Column>
    </Column>
  );
}

interface ThumbProps {
  isUp: boolean;
  isChosen: boolean;
  onChoose: (isUp: boolean) => void;
}

function Thumb({ isUp, isChosen, onChoose }: ThumbProps) {
  const t = useTranslation();
  return (
    <Pressable
      button
      accessibilityRole="radio"
      accessibilityLabel={t(isUp ? 'accessibility.like' : 'accessibility.dislike')}
      aria-checked={isChosen}
      onPress={() => onChoose(isUp)}
      inline={['w:44 h:44 br:22 @center @mediumShadow', isUp ? 'ml:20' : '']}
      style={{ backgroundColor: isChosen ? Colors.primaryColor : Colors.backgroundColor }}
    >
      <ImageIcon
        icon={isUp ? 'thumbsUpIcon' : 'thumbsDownIcon'}
        color={isChosen ? Colors.backgroundColor : Colors.primaryColor}
      />
    </Pressable>
  );
}
