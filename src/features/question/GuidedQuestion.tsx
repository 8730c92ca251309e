import { memo, useState, type Ref } from 'react';
import { Keyboard } from 'react-native';

import { Button, Column, Image, Label, Pressable, Row } from '@/components';
import { useTrackData } from '@/content/rules';
import { useAnalytics } from '@/core/analytics';
import { Colors, type InlineStyle } from '@/core/theme';
import { GuidedVideoPlayer, type VideoHandle } from '@/features/conversations';
import { useScreenNavigation } from '@/navigation/routes';
import type { Guide } from '@contract/content';

import { DailyQuestionHeaderActions } from './DailyQuestionHeaderActions';
import { DailyQuestionHeaderBackground, type QuestionHeaderProps } from './QuestionScreenHeader';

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
          <Label title2Bold white accessibilityRole="header" inline="f:1">
            {questionText.trim()}
          </Label>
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

export const PLAY_BUTTON_HEIGHT = 50;

interface PlayButtonProps {
  onPress: VideoHandle['play'];
  /** Style for its position. */
  inline?: InlineStyle;
}

/** Plays an expert's video. After the first time it offers to watch it again. */
export const PlayButton = memo(function PlayButton({ onPress, inline }: PlayButtonProps) {
  const [wasPlayed, setWasPlayed] = useState(false);
  const press = () => {
    Keyboard.dismiss();
    onPress(() => setWasPlayed(true));
  };
  return (
    <Button
      short
      icon={wasPlayed ? 'replayIcon' : 'playIcon'}
      iconSize={16}
      tr={wasPlayed ? 'guided-conversations.replay' : 'guided-conversations.play'}
      onPress={press}
      inline={[`br:50 h:${PLAY_BUTTON_HEIGHT} mnw:105 z:2`, inline]}
    />
  );
});

/** The expert who guides through a conversation. A press opens their page. */
export const ConversationAuthor = memo(function ConversationAuthor({
  author,
}: Pick<Guide, 'author'>) {
  const { goToExpert } = useScreenNavigation();
  return (
    <Pressable
      onPress={() => goToExpert(author.id)}
      inline="h:60 jc:center ph:20 bg:@light bbw:1 bbc:@borderColor"
    >
      <Label
        caption1
        color={Colors.primaryColor}
        tr="guided-conversations.author_name"
        trOptions={{ name: author.name }}
        inline="mb:6"
      />
      <Label caption2 lightest numberOfLines={1}>
        {author.headline}
      </Label>
    </Pressable>
  );
});

interface VideoProps {
  conversation: Parameters<typeof useTrackData>[0];
  guide: Guide;
  ref: Ref<VideoHandle>;
}

/** The expert's video of a question. Tracks how much of it was watched. */
export function QuestionVideo({ conversation, guide, ref }: VideoProps) {
  const analytics = useAnalytics();
  const data = useTrackData(conversation);
  return (
    <GuidedVideoPlayer
      ref={ref}
      guide={guide}
      onStart={() => analytics.track('conversation_video_played', data)}
      onClose={({ progress, muted }) =>
        analytics.track('conversation_video_closed', {
          ...data,
          completion: progress.toFixed(2),
          audio: muted ? 'off' : 'on',
        })
      }
    />
  );
}
