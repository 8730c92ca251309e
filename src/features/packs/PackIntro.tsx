import { Column, Label, ProgressBar, ReadMore } from '@/components';
import { progressOf } from '@/content/packs';
import { Colors } from '@/core/theme';
import type { VideoHandle } from '@/features/conversations';
import { ConversationAuthor, PLAY_BUTTON_HEIGHT, PlayButton } from '@/features/question';
import type { QuestionPackRecord } from '@contract/content';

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
