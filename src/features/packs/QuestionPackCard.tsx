import { memo } from 'react';

import { Column, Filler, FittedLabel, ImageBackground, ImageIcon, Label, Row } from '@/components';
import { packsAreEqual, useGetIsGuidedPack } from '@/content/rules';
import { useProfile } from '@/core/profile';
import type { TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import {
  CompletedIcon,
  ContentCard,
  itemStatus,
  UserAvatars,
  type CardPlace,
} from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuestionPackRecord } from '@contract/content';

type Props = QuestionPackRecord & Omit<CardPlace, 'disabled'>;

function PackAvatars(pack: QuestionPackRecord) {
  const { completedByUser, completedByPartner, userStarted, partnerStarted } = itemStatus({
    kind: 'question_pack',
    item: pack,
  });
  const showMe = pack.answeredQuestions > 0;
  const showPartner = pack.answeredByPartnerQuestions > 0;
  return (
    <UserAvatars
      {...{ showMe, showPartner, userStarted, partnerStarted }}
      userCompleted={completedByUser}
      partnerCompleted={completedByPartner}
    />
  );
}

/** A pack in the carousels of Today. */
export const QuestionPackCard = memo(function QuestionPackCard({
  source,
  carousel,
  ...pack
}: Props) {
  const { id, title, image, guide } = pack;
  const isGuided = useGetIsGuidedPack()(pack);
  const { profile } = useProfile();
  const { hasNudges } = useFeatures();
  const { goToQuestionPack } = useScreenNavigation();
  const isBegun = pack.answeredQuestions > 0 || pack.answeredByPartnerQuestions > 0;

  return (
    <ContentCard
      kind="question_pack"
      item={pack}
      {...{ source, carousel }}
      onPress={() => goToQuestionPack(id, source)}
      cta={packCta(pack, { isPaired: Boolean(profile.pairingCompleted), hasNudges })}
      avatars={isBegun ? <PackAvatars {...pack} /> : null}
    >
      <Column inline="fg:1 p:16 ov:hidden btlr:4 btrr:4">
        <ImageBackground
          placeholder
          image={isGuided ? guide?.image : image}
          placeholderColor={Colors.transparentBlack}
        />
        <Column inline="fg:1 w:60%">
          <Label
            white
            caption1Bold
            tr={isGuided ? 'packs.guided_question_pack' : 'packs.question_pack'}
            inline="o:0.8"
          />
          <FittedLabel white title2Bold numberOfLines={3} inline="mt:4">
            {title}
          </FittedLabel>
          <Filler />
          <PackProgress pack={pack} isGuided={isGuided} />
        </Column>
      </Column>
    </ContentCard>
  );
}, packsAreEqual);

/** How many questions a pack has, or how many of them the user has answered. */
function PackProgress({ pack, isGuided }: { pack: PackCounts; isGuided: boolean }) {
  const { answeredQuestions: completed, totalQuestions: total } = pack;
  const count = isGuided ? 'packs.guided_question_count' : 'packs.question_count';
  return (
    <Row>
      {completed === 0 ? (
        <ImageIcon light icon={isGuided ? 'videoIcon' : 'packIcon'} size={isGuided ? 20 : 24} />
      ) : completed === total ? (
        <CompletedIcon hideText />
      ) : (
        <Column inline="w:20 h:20 br:10 bg:@light">
          <ImageIcon icon="watchIcon" size={20} color="passion3" />
        </Column>
      )}
      <Label
        white
        caption2Semibold
        tr={completed === 0 ? count : 'packs.total_count'}
        trOptions={{ number: total, completed, total }}
        inline="ml:6"
      />
    </Row>
  );
}

type PackCounts = Pick<
  QuestionPackRecord,
  'answeredQuestions' | 'answeredByPartnerQuestions' | 'totalQuestions'
>;

/** The text of the button on a pack's card. */
function packCta(
  { answeredQuestions, answeredByPartnerQuestions, totalQuestions }: PackCounts,
  { isPaired, hasNudges }: { isPaired: boolean; hasNudges: boolean },
): TextKey | undefined {
  if (answeredQuestions === 0) return 'packs.start_cta';
  if (answeredQuestions !== totalQuestions) return 'packs.continue_pack_cta';
  if (!isPaired) return undefined;
  if (answeredByPartnerQuestions === totalQuestions) return 'packs.discuss_answers';
  return hasNudges ? 'packs.nudge_cta' : undefined;
}
