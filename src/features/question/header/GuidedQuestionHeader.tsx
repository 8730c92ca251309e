import { Column, FittedLabel, Image, Row } from '@/components';
import type { VideoHandle } from '@/features/conversations';
import type { Guide } from '@contract/content';

import { ConversationAuthor } from '../guide/ConversationAuthor';
import { PLAY_BUTTON_HEIGHT, PlayButton } from '../guide/PlayButton';
import { DailyQuestionHeaderActions } from './DailyQuestionHeaderActions';
import { DailyQuestionHeaderBackground } from './DailyQuestionHeaderBackground';
import type { QuestionHeaderProps } from './QuestionScreenHeader';

interface Props extends QuestionHeaderProps {
  guide: Guide;
  onPlay: VideoHandle['play'];
}

/** The header in the colour of the expert who made the question's video. */
export function GuidedQuestionHeader(props: Props) {
  const { questionText, guide, onPlay, QuestionNavigator, ...actions } = props;
  const bandHeight = QuestionNavigator ? 70 : 61;
  return (
    <Column pointerEvents="box-none" inline="fg:1">
      <DailyQuestionHeaderBackground color={guide.author.color} />
      <Column pointerEvents="box-none" inline="fg:1 pt:10 ph:20 pb:16">
        <DailyQuestionHeaderActions {...actions} />
        <Row top pointerEvents="none">
          <FittedLabel title2Bold white numberOfLines={0} accessibilityRole="header" inline="f:1">
            {questionText.trim()}
          </FittedLabel>
          <Image image={guide.image} placeholder={false} inline="w:104 h:104 br:4 ml:16 mt:-20" />
        </Row>
      </Column>
      <Column
        pointerEvents="box-none"
        inline="jc:flex-end bg:@light"
        style={{ height: bandHeight }}
      >
        {QuestionNavigator ? (
          <Column inline="bbw:1 bbc:@borderColor">{QuestionNavigator}</Column>
        ) : (
          <ConversationAuthor author={guide.author} />
        )}
        <PlayButton
          onPress={onPlay}
          inline={`pos:absolute r:20 b:${bandHeight - PLAY_BUTTON_HEIGHT / 2}`}
        />
      </Column>
    </Column>
  );
}
