import { Column, Label, ProgressBar, ReadMore } from '@/components';
import { progressOf } from '@/content/packs';
import { Colors } from '@/core/theme';
import { ConversationAuthor, PLAY_BUTTON_HEIGHT, PlayButton } from '@/features/question';
import type { QuestionPackRecord } from '@contract/content';

interface Props {
  pack: QuestionPackRecord;
  isGuided: boolean;
  onPlay: () => void;
  onHeight: (height: number) => void;
}

/** What a pack is about, who guides through it, and how far the user has come. */
export function PackIntro({ pack, isGuided, onPlay, onHeight }: Props) {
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
