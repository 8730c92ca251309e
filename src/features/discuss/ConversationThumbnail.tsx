import { Column, IconBadge, Image } from '@/components';
import { getAnswers, useGetIsGuidedConversation, useGetIsGuidedPack } from '@/content/rules';
import { Colors, withAlpha } from '@/core/theme';
import { AuthorImage, CoupleGameBackground, PackImage } from '@/features/shared';
import type {
  ContentImage,
  ConversationItem,
  ConversationType,
  CoupleGameRecord,
  ExerciseRecord,
  PackQuestionRecord,
  QuestionRecord,
  QuizRecord,
} from '@contract/content';

export const THUMBNAIL_SIZE = 68;
const square = { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE };

const Picture = ({ image }: { image?: Partial<ContentImage> }) => (
  <Image
    preview
    image={image?.url ? { ...image, url: image.url } : undefined}
    inline="br:4"
    style={square}
  />
);

function PackQuestionPicture({ item, isGuided }: { item: PackQuestionRecord; isGuided: boolean }) {
  const pack = isGuided ? item.packGuideImage : item.packImage;
  return (
    <>
      <Picture image={isGuided ? item.guide?.image : item.image} />
      {pack ? (
        <Column inline="pos:absolute l:-4 b:-4 w:28 h:28 br:6 bw:2 bc:@light ov:hidden">
          <PackImage size={24} uri={pack.preview ?? pack.url} />
        </Column>
      ) : null}
    </>
  );
}

const GamePicture = ({ image }: CoupleGameRecord) => (
  <Column inline="br:4 ov:hidden" style={square}>
    <CoupleGameBackground tiny>
      <Column inline="@abs @center">
        <Image preview image={image} placeholder={false} inline="w:48 h:48" />
      </Column>
    </CoupleGameBackground>
  </Column>
);

function TipPicture({ author }: ExerciseRecord) {
  const color = author?.color?.hex ?? Colors.primaryColor;
  return (
    <Column inline="br:4 ov:hidden" style={{ backgroundColor: withAlpha(color, 0.25) }}>
      <AuthorImage image={author?.portraitImage} color={color} size={THUMBNAIL_SIZE} />
    </Column>
  );
}

interface Props {
  item: ConversationItem;
  type: ConversationType;
}

function PictureOf({ item, type }: Props) {
  const isGuidedConversation = useGetIsGuidedConversation();
  const isGuidedPack = useGetIsGuidedPack();
  if (type === 'pack_question') {
    const question = item as PackQuestionRecord;
    return <PackQuestionPicture item={question} isGuided={isGuidedPack(question)} />;
  }
  if (type === 'game') return <GamePicture {...(item as CoupleGameRecord)} />;
  if (type === 'tip') return <TipPicture {...(item as ExerciseRecord)} />;
  if (type === 'quiz') {
    const { cover, image } = item as QuizRecord;
    return <Picture image={cover ?? image} />;
  }
  const question = item as QuestionRecord;
  return (
    <Picture image={isGuidedConversation(question) ? question.guide?.image : question.image} />
  );
}

/** The picture of a conversation, with a tick once both have answered. */
export function ConversationThumbnail({ item, type }: Props) {
  const { user, partner } = getAnswers(item, type);
  return (
    <Column pointerEvents="none" style={square}>
      <PictureOf item={item} type={type} />
      {user && partner ? <IconBadge icon="doneIcon" color={Colors.tertiaryColor} /> : null}
    </Column>
  );
}
