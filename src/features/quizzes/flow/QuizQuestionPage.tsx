import { Column, Gap, type PageProps } from '@/components';
import { StepsGap } from '@/features/shared';
import type { QuizQuestionRecord } from '@contract/content';

import { QuizQuestionCard } from '../QuizQuestionCard';

/** Time to see the choice before the next statement comes. */
const PAUSE_MS = 600;

interface Props
  extends Partial<PageProps>, Pick<QuizQuestionRecord, 'id' | 'question' | 'contentTopic'> {
  index: number;
  total: number;
  /** What the user chose here before. */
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
          // The pager moves on only from this page, wherever the user has gone meanwhile.
          setTimeout(() => next?.(), PAUSE_MS);
        }}
      />
    </Column>
    <Gap bottom />
  </Column>
);
QuizQuestionPage.displayName = 'Question';
