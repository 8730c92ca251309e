import { Separator, Column, ImageIcon, Image, Label, Row } from '@/components';
import { ImageSources, SharingImageSources } from '@/components/pictures';
import { useDailyQuestion } from '@/content/questions';
import { useSpecialDates } from '@/content/specialDates';
import { useProfile } from '@/core/profile';
import { Colors } from '@/core/theme';
import { FoldedCorner, TIME_UNITS, unitOf } from '@/features/specialDates';
import { useParams } from '@/navigation/routes';

import { UsActivityCard } from '../UsActivityCard';
import { useUsTab } from '../useUsTab';
import { DailyQuestionSticker } from './DailyQuestionSticker';
import { Sharing } from './Sharing';
import { useBlurredImageUrl } from './SharingBackground';
import { RADIUS, Sticker, UserAvatarsSharingHeader } from './stickerParts';

const FRAME = `mh:12 br:${RADIUS}`;

/** The couple's photo, blurred. */
function useCoupleBackground() {
  const { coupleImg } = useProfile().profile;
  const uri = useBlurredImageUrl(coupleImg?.url, 'bucket_storage');
  return coupleImg && { uri, blurHash: coupleImg.blurHash };
}

export function AnniversarySharing() {
  const { source } = useParams<'AnniversarySharing'>();
  const photo = useCoupleBackground();
  return (
    <Sharing
      background={photo?.uri ? photo : ImageSources.SHARING_STREAK}
      sticker={<AnniversarySticker />}
      stickerInline={FRAME}
      contentType="anniversary"
      itemId="n/a"
      source={source}
    />
  );
}

function CoupleActivitySticker() {
  const { summary } = useUsTab();
  return (
    <Sticker inline="pt:20">
      <UserAvatarsSharingHeader />
      <Separator inline="mv:12" />
      <UsActivityCard small summary={summary} />
    </Sticker>
  );
}

export function CoupleActivitySharing() {
  return (
    <Sharing
      background={useCoupleBackground() ?? ImageSources.SHARING_STREAK}
      sticker={<CoupleActivitySticker />}
      stickerInline={FRAME}
      contentType="stats"
      itemId="n/a"
      source="us_tab"
    />
  );
}

export function DailyQuestionSharing() {
  const { questionId = '' } = useParams<'DailyQuestionSharing'>();
  const { question } = useDailyQuestion(questionId);
  return (
    <Sharing
      background={{ uri: useBlurredImageUrl(question?.image?.url) }}
      sticker={question ? <DailyQuestionSticker question={question} /> : undefined}
      stickerInline={`mh:-15 br:${RADIUS}`}
      contentType="question_answer"
      itemId={questionId}
      source="daily_question"
    />
  );
}

function TimeTogetherSharingCard() {
  const { timeTogether } = useSpecialDates();
  return (
    <Column inline="m:16 br:3 ov:hidden bg:@primaryColorLight">
      <Row inline="@center p:10 bbw:1 bbc:@borderColor">
        <ImageIcon icon="timeTogetherIcon" size={18} />
        <Label tabBar tr="us.anniv_card_1_title" inline="ml:6" />
      </Row>
      <Row inline="@center p:12">
        {TIME_UNITS.map(unit => (
          <Column key={unit} inline="w:52 mh:6 pv:6 br:3 bg:@backgroundColor @center">
            <Label bodyBold color={Colors.primaryColor}>
              {String(timeTogether[unit])}
            </Label>
            <Label tabBar lightest inline="lh:16" tr={unitOf(unit, timeTogether[unit])} />
          </Column>
        ))}
      </Row>
      <FoldedCorner size={15} foldedOpacity="0.06" />
    </Column>
  );
}

const AnniversarySticker = () => (
  <Sticker>
    <Image
      source={SharingImageSources.CONFETTI}
      placeholder={false}
      inline="pos:absolute t:0 l:0 r:0"
      style={{ aspectRatio: 1.60625 }}
    />
    <Column inline="pt:40">
      <UserAvatarsSharingHeader />
      <Column inline="bg:@backgroundColor">
        <TimeTogetherSharingCard />
      </Column>
    </Column>
  </Sticker>
);
