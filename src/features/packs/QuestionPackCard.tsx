import { memo } from 'react';

import { Card, Column, Filler, ImageBackground, Label } from '@/components';
import { useUnbookmark } from '@/content/bookmarks';
import { packsAreEqual, useGetIsGuidedPack } from '@/content/rules';
import { useProfile } from '@/core/profile';
import { Colors } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { BookmarkCardIcon, CardBar, itemStatus, useCardSize, UserAvatars } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuestionPackRecord } from '@contract/content';

import { packCta } from './packProgress';
import { PackProgressRow } from './PackProgressRow';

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
          <Label white title2Bold numberOfLines={3} inline="mt:4">
            {title}
          </Label>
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
