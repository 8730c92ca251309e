import { memo } from 'react';

import { Card, Column, Filler, Label, Row } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';
import type { QuizQuestionRecord } from '@contract/content';

import { areaToColor } from './looks';
import { AnswerFace, PartnerResponseIcon } from './PartnerAnswer';

interface Props extends Pick<
  QuizQuestionRecord,
  'id' | 'question' | 'userAnswer' | 'partnerAnswer' | 'area' | 'contentTopic'
> {
  quizId: string;
}

/** An answered statement that leads to what there is to say about it. */
export const QuestionDiscussionCard = memo(function QuestionDiscussionCard({
  quizId,
  id,
  question,
  userAnswer,
  partnerAnswer,
  area,
  contentTopic,
}: Props) {
  const { name } = useCurrentPairing();
  const { goToQuestionDetails } = useScreenNavigation();
  return (
    <Card
      onPress={() => goToQuestionDetails(quizId, id)}
      inline="ov:hidden pl:16 pr:12 pv:12 mb:12"
    >
      {contentTopic ? (
        <Label caption1Bold colorLight inline="mb:6">
          {contentTopic.name}
        </Label>
      ) : (
        <Filler height={6} />
      )}
      <Row inline="ai:flex-start">
        <Label caption1 inline="f:1 mr:16">
          {question}
        </Label>
        <AnswerFace answer={userAnswer} color={Colors.primaryColor} name={name} />
        <Filler width={10} />
        <PartnerResponseIcon partnerAnswer={partnerAnswer} />
      </Row>
      <Column
        inline="pos:absolute l:0 t:0 b:0 w:4 btlr:4 bblr:4"
        style={{ backgroundColor: areaToColor(area) }}
      />
    </Card>
  );
});
