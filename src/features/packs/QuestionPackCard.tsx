import { memo } from 'react';

import {
  Card,
  Column,
  Filler,
  FittedLabel,
  ImageBackground,
  ImageIcon,
  Label,
  Row,
} from '@/components';
import { useUnbookmark } from '@/content/bookmarks';
import { packsAreEqual, useGetIsGuidedPack } from '@/content/rules';
import { useProfile } from '@/core/profile';
import type { TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import {
  BookmarkCardIcon,
  CardBar,
  CompletedIcon,
  itemStatus,
  useCardSize,
  UserAvatars,
} from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuestionPackRecord } from '@contract/content';

interface Props extends QuestionPackRecord {
  /** Where the card is shown, such as "today". */
  source: string;
  carousel?: boolean;
}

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
  const { id, title, image, guide, answeredQuestions, totalQuestions } = pack;
  const isGuided = useGetIsGuidedPack()(pack);
  const { profile } = useProfile();
  const { hasNudges } = useFeatures();
  const { goToQuestionPack } = useScreenNavigation();
  const unbookmark = useUnbookmark();
  const size = useCardSize(carousel);
  const isBegun = answeredQuestions > 0 || pack.answeredByPartnerQuestions > 0;

  return (
    <Card
      onPress={() => goToQuestionPack(id, source)}
      testID={`question_pack_card_${source}`}
      inline="ov:hidden"
      style={size}
    >
      <Column inline="f:1 p:16">
        <ImageBackground
          placeholder
          image={isGuided ? guide?.image : image}
          placeholderColor={Colors.transparentBlack}
        />
        <Column inline="f:1 w:60%">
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
          <PackProgressRow {...{ answeredQuestions, totalQuestions }} isGuidedPack={isGuided} />
        </Column>
      </Column>
      <CardBar
        bookmark={
          <BookmarkCardIcon
            bookmarked={pack.bookmarked}
            onPress={() => void unbookmark(id, 'question_pack', 'home')}
          />
        }
        cta={packCta(pack, { isPaired: Boolean(profile.pairingCompleted), hasNudges })}
        avatars={isBegun ? <PackAvatars {...pack} /> : null}
      />
    </Card>
  );
}, packsAreEqual);

interface PackProgressProps {
  answeredQuestions: number;
  totalQuestions: number;
  isGuidedPack: boolean;
}

/** How many questions a pack has, or how many of them the user has answered. */
const PackProgressRow = memo(function PackProgressRow({
  answeredQuestions,
  totalQuestions,
  isGuidedPack,
}: PackProgressProps) {
  const isNew = answeredQuestions === 0;
  const icon = isNew ? (
    <ImageIcon light icon={isGuidedPack ? 'videoIcon' : 'packIcon'} size={isGuidedPack ? 20 : 24} />
  ) : answeredQuestions === totalQuestions ? (
    <CompletedIcon hideText />
  ) : (
    <Column inline="w:20 h:20 br:10 bg:@light">
      <ImageIcon icon="watchIcon" size={20} color="passion3" />
    </Column>
  );
  return (
    <Row>
      {icon}
      {isNew ? (
        <Label
          white
          caption2Semibold
          tr={isGuidedPack ? 'packs.guided_question_count' : 'packs.question_count'}
          trOptions={{ number: totalQuestions }}
          inline="ml:6"
        />
      ) : (
        <Label
          white
          caption2Semibold
          tr="packs.total_count"
          trOptions={{ completed: answeredQuestions, total: totalQuestions }}
          inline="ml:6"
        />
      )}
    </Row>
  );
});

type PackCounts = Pick<
  QuestionPackRecord,
  'answeredQuestions' | 'answeredByPartnerQuestions' | 'totalQuestions'
>;

/** What a pack's card invites to. */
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
