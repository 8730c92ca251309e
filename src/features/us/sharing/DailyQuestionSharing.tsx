import { Column, Image, Label, Lottie, Row } from '@/components';
import { useDailyQuestion } from '@/content/questions';
import { useSafeDimensions, useViewport } from '@/core/theme';
import { PartnerBubbleTip, UserAvatar, UserBubbleTip } from '@/features/shared';
import { useParams } from '@/navigation/routes';
import hearts from '@assets/animations/hearts.json';
import type { QuestionMessage, QuestionRecord } from '@contract/content';

import { Sharing } from './Sharing';
import { useBlurredImageUrl } from './SharingBackground';
import { RADIUS, Sticker } from './stickerParts';

const SCALE = 0.87;

/** The height that the screen's buttons need below the sticker. */
const TAKEN_HEIGHT = 234;

function Bubble({ text, fromUser }: QuestionMessage) {
  if (fromUser)
    return (
      <Row top inline="mnh:60 jc:flex-end ph:12 mb:8">
        <Column inline="fs:1 mt:20 br:16 btrr:0 ph:14 pv:8 bg:@primaryColorLight">
          <Label callout weight="normal" numberOfLines={16}>
            {text}
          </Label>
        </Column>
        <Column inline="mt:20 mr:4">
          <UserBubbleTip />
        </Column>
        <UserAvatar isUser size={40} />
      </Row>
    );
  return (
    <Row top inline="mnh:60 ph:12 mb:8">
      <UserAvatar size={40} inline="mr:4" />
      <Column inline="mt:20">
        <PartnerBubbleTip />
      </Column>
      <Column inline="fs:1 mt:20 br:16 btlr:0 ph:14 pv:8 bg:@highlight">
        <Label callout weight="normal" white numberOfLines={12}>
          {text}
        </Label>
      </Column>
    </Row>
  );
}

/** The question with both answers. */
function DailyQuestionSticker({ question }: { question: QuestionRecord }) {
  const { height } = useViewport();
  const { top, bottom } = useSafeDimensions(0);
  const maxHeight = (height - TAKEN_HEIGHT - top - bottom) / 0.9;
  return (
    <Column style={{ maxHeight, transform: [{ scale: SCALE }] }} inline="fs:1">
      <Sticker inline="fs:1">
        <Column>
          <Image image={question.image} inline="@fill" />
          <Column inline="@fill o:0.7 bg:@dark" />
          <Label title2Bold white inline="m:20">
            {question.question}
          </Label>
        </Column>
        <Column inline="fs:1 ov:hidden pv:10">
          <Lottie
            source={hearts}
            autoPlay={false}
            progress={0.36}
            inline="pos:absolute l:0 r:0 b:-100 ar:0.56"
          />
          {question.messages.map((message, index) => (
            <Bubble key={`${index} ${message.date}`} {...message} />
          ))}
        </Column>
      </Sticker>
    </Column>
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
