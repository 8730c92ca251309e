import { Separator } from '@/components';
import { ImageSources } from '@/components/pictures';
import { useDailyQuestion } from '@/content/questions';
import { useProfile } from '@/core/profile';
import { useParams } from '@/navigation/routes';

import { UsActivityCard } from '../activity/UsActivityCard';
import { useUsTab } from '../useUsTab';
import { AnniversarySticker } from './AnniversarySticker';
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
