import { memo } from 'react';

import { Column, FittedLabel, IconBadge, Label, Row, Separator } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors, withAlpha } from '@/core/theme';
import {
  AuthorImage,
  ContentCard,
  nextAction,
  UserAvatar,
  type CardPlace,
} from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { ExerciseRecord, ExerciseStatus } from '@contract/content';

interface Props
  extends
    CardPlace,
    Pick<ExerciseRecord, 'id' | 'title' | 'description' | 'bookmarked' | 'author' | 'status'> {
  topics?: ExerciseRecord['topics'];
}

const CTA = {
  start: 'tips.cta_answer',
  nudge: 'tips.cta_nudge',
  view: 'tips.cta_view',
  discuss: 'tips.discuss_answers',
} as const;

function useCta({ status }: Pick<Props, 'status'>) {
  const { isTwained } = useCurrentPairing();
  const state = {
    hasUserAnswer: Boolean(status?.user.answer),
    hasPartnerAnswer: Boolean(status?.partner?.answer),
    hasNews: Boolean(status?.user.hasNonViewedAnswer),
  };
  const step = nextAction(state, { isPaired: isTwained, hasNudges: true });
  return step && CTA[step];
}

/** An exercise as a card on the Today tab. */
export const ExerciseCard = memo(function ExerciseCard(props: Props) {
  const { id, title, description, author, topics = [], status } = props;
  const { source, carousel, disabled } = props;
  const t = useTranslation();
  const { goToExercise } = useScreenNavigation();
  const color = author?.color?.hex;

  return (
    <ContentCard
      kind="tip"
      item={props}
      {...{ source, carousel, disabled }}
      onPress={() => goToExercise(id, source)}
      cta={useCta({ status })}
      avatars={status ? <ExerciseStatusAvatars status={status} /> : null}
    >
      <Column inline="fg:1 ov:hidden btlr:4 btrr:4">
        {color ? <Column inline="h:4" style={{ backgroundColor: withAlpha(color, 0.25) }} /> : null}
        <Label caption1Bold numberOfLines={1} inline="o:0.6 mt:10 mh:16">
          {[t('tips.tips_tag'), topics[0]?.name].filter(Boolean).join(' • ')}
        </Label>
        <Row inline="fg:1 ai:flex-end pr:16">
          {author?.portraitImage ? (
            <AuthorImage image={author.portraitImage} color={color} size={106} />
          ) : null}
          <Column inline="f:1 as:flex-start pt:8 pl:16">
            <FittedLabel title2Bold numberOfLines={2}>
              {title}
            </FittedLabel>
            {author ? (
              <Label caption1 numberOfLines={1} inline="mt:2">
                {t('tips.author_prepend')} {author.name}
              </Label>
            ) : null}
            <Label caption1 colorLight numberOfLines={2} inline="mt:4">
              {description}
            </Label>
          </Column>
        </Row>
      </Column>
      <Separator grey />
    </ContentCard>
  );
});

const SIZE = 30;

function ExerciseAvatar({ isUser, hasAnswer }: { isUser?: boolean; hasAnswer: boolean }) {
  return (
    <Column inline={isUser ? 'w:30 h:30 z:1 mr:-8' : 'w:30 h:30'}>
      <UserAvatar isUser={isUser} size={SIZE} />
      <IconBadge
        icon={hasAnswer ? 'doneIcon' : 'watchIcon'}
        color={hasAnswer ? Colors.tertiaryColor : Colors.passion3}
        size={12}
        iconSize={10}
        bw={0}
        offset={0}
      />
    </Column>
  );
}

/** Who has read an exercise, and who has answered it too. */
function ExerciseStatusAvatars({ status: { user, partner } }: { status: ExerciseStatus }) {
  return (
    <Row>
      {user.completed || user.answer ? (
        <ExerciseAvatar isUser hasAnswer={Boolean(user.answer)} />
      ) : null}
      {partner?.completed || partner?.answer ? (
        <ExerciseAvatar hasAnswer={Boolean(partner.answer)} />
      ) : null}
    </Row>
  );
}
