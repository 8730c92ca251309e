import { Column, HeaderButton, ImageIcon, Label, ProgressBar, ReadMore, Row } from '@/components';
import { progressOf } from '@/content/packs';
import { Colors } from '@/core/theme';
import type { VideoHandle } from '@/features/conversations';
import { ConversationAuthor, PLAY_BUTTON_HEIGHT, PlayButton } from '@/features/question';
import { BookmarkHeaderIcon } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuestionPackRecord } from '@contract/content';

interface PackHeaderProps {
  pack: QuestionPackRecord;
  isGuided: boolean;
  onBookmark: () => void;
}

/** The elements on the picture of a pack. */
export function PackHeader({ pack, isGuided, onBookmark }: PackHeaderProps) {
  const { goBack } = useScreenNavigation();
  return (
    <Column inline="@abs jc:flex-end p:16">
      <Label title2Bold white accessibilityRole="header" inline="w:60%">
        {pack.title}
      </Label>
      <Row inline="mt:8">
        <ImageIcon light icon={isGuided ? 'videoIcon' : 'packIcon'} size={isGuided ? 20 : 24} />
        <Label
          caption1Bold
          white
          tr={isGuided ? 'packs.guided_question_count' : 'packs.question_count'}
          trOptions={{ number: pack.totalQuestions }}
          inline="ml:6"
        />
      </Row>
      <HeaderButton atop icon="backIcon" onPress={goBack} />
      {/* The button already has a margin for the status bar. */}
      <Column inline="pos:absolute t:10 r:10">
        <BookmarkHeaderIcon bookmarked={pack.bookmarked} onPress={onBookmark} />
      </Column>
    </Column>
  );
}

interface PackIntroProps {
  pack: QuestionPackRecord;
  isGuided: boolean;
  onPlay: VideoHandle['play'];
  onHeight: (height: number) => void;
}

/** A pack's description, its expert and the user's progress. */
export function PackIntro({ pack, isGuided, onPlay, onHeight }: PackIntroProps) {
  const { guide, description, answeredQuestions, totalQuestions } = pack;
  return (
    <Column
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      inline="bg:@backgroundColor"
    >
      {isGuided && guide ? (
        <>
          <ConversationAuthor author={guide.author} />
          <PlayButton onPress={onPlay} inline={`pos:absolute r:20 t:-${PLAY_BUTTON_HEIGHT / 2}`} />
        </>
      ) : null}
      <ReadMore numberOfLines={5} inline="m:20">
        {description}
      </ReadMore>
      <Label
        caption1Bold
        color={Colors.tertiaryColor}
        tr="packs.pack_details_progress"
        trOptions={{ completed: answeredQuestions, total: totalQuestions }}
        inline="mh:20 mb:8"
      />
      <ProgressBar progress={progressOf(answeredQuestions, pack)} />
    </Column>
  );
}
