import {
  Bullet,
  Button,
  Column,
  Gap,
  ImageIcon,
  Label,
  ScrollView,
  type PageProps,
} from '@/components';
import { Colors } from '@/core/theme';
import { StepsGap } from '@/features/shared';
import type { QuizQuestionRecord } from '@contract/content';

import { QuizQuestionCard } from '../QuizQuestionCard';

export const BeginPage = ({ next }: Partial<PageProps>) => (
  <Column inline="f:1">
    <ScrollView bounces={false} inline="f:1 ph:20">
      <StepsGap />
      <Label title1Bold accessibilityRole="header" tr="weekly-quiz.begin_title" inline="mv:30" />
      <Bullet color={Colors.passion3} tr="weekly-quiz.begin_bullet_1" />
      <Bullet color={Colors.passion3} tr="weekly-quiz.begin_bullet_2" />
    </ScrollView>
    <Button tr="weekly-quiz.begin_cta" onPress={() => next?.()} inline="mh:20 mt:10" />
    <Gap bottom />
  </Column>
);
BeginPage.displayName = 'Begin';

/** The choice is shown for this long before the next statement appears. */
const PAUSE_MS = 600;

interface Props
  extends Partial<PageProps>, Pick<QuizQuestionRecord, 'id' | 'question' | 'contentTopic'> {
  index: number;
  total: number;
  /** The score that the user chose here earlier. */
  choice?: number;
  onAnswer: (questionId: string, score: number) => void;
}

export const QuizQuestionPage = ({
  id,
  question,
  contentTopic,
  index,
  total,
  choice,
  onAnswer,
  next,
}: Props) => (
  <Column inline="f:1">
    <StepsGap />
    <Column inline="f:1 jc:center mh:20">
      <QuizQuestionCard
        {...{ id, question, contentTopic, index, total, choice }}
        onAnswer={score => {
          onAnswer(id, score);
          // Has no effect if the user has left this page in the meantime.
          setTimeout(() => next?.(), PAUSE_MS);
        }}
      />
    </Column>
    <Gap bottom />
  </Column>
);
QuizQuestionPage.displayName = 'Question';

export const ReadyPage = ({ openResults }: Partial<PageProps> & { openResults: () => void }) => (
  <Column inline="f:1 ai:center">
    <StepsGap />
    <Column inline="w:90 h:90 br:45 @center bg:@primaryColor mt:40">
      <ImageIcon icon="doneIcon" size={60} light />
    </Column>
    <Label title2 center tr="weekly-quiz.analysing_ready" inline="mt:30 mxw:200" />
    <Column inline="as:stretch mt:auto mh:20">
      <Button tr="weekly-quiz.analysing_cta" onPress={openResults} />
      <Gap bottom />
    </Column>
  </Column>
);
ReadyPage.displayName = 'Ready';
