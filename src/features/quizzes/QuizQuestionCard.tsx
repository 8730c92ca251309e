import { useState, type ReactNode } from 'react';

import {
  Card,
  Column,
  ImageIcon,
  Label,
  Pressable,
  Row,
  ScrollView,
  Separator,
} from '@/components';
import { firstOfWindow } from '@/components/pressing/throttle';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import type { QuizQuestionRecord } from '@contract/content';

import { answerToIcon } from './AnswerFace';

/** Further taps are ignored until the next statement shows. */
const LOCK_MS = 1500;

const SCORES = [1, 2, 3, 4, 5];

interface QuestionIconProps {
  score: number;
  selected: boolean;
  label: string;
  onPress: () => void;
}

const QuestionIcon = ({ score, selected, label, onPress }: QuestionIconProps) => (
  <Pressable
    vibrate="medium"
    accessibilityRole="radio"
    accessibilityLabel={label}
    aria-checked={selected}
    onPress={onPress}
    inline={[
      // In a narrow window, all five shrink to fit.
      'w:48 ar:1 fs:1 br:23 @center @cardShadow',
      selected ? 'bg:@primaryColor' : 'bg:@backgroundColor',
    ]}
  >
    <ImageIcon
      icon={answerToIcon(score)}
      size={32}
      color={selected ? Colors.transparentLight : Colors.primaryColor}
    />
  </Pressable>
);

interface QuizQuestionCardProps extends Pick<
  QuizQuestionRecord,
  'id' | 'question' | 'contentTopic' | 'userAnswer'
> {
  /** From 0. */
  index?: number;
  total?: number;
  /**
   * The score that the user chose here earlier but that wasn't sent yet. Unlike
   * `userAnswer` it can be chosen again.
   */
  choice?: number;
  onAnswer: (score: number, id: string, index?: number) => void;
  /** Drawn above the statement. */
  cardHeader?: ReactNode;
}

/** One statement with a scale from 1 to 5. An answer that was already sent can only be changed. */
export function QuizQuestionCard({
  id,
  question,
  contentTopic,
  userAnswer,
  index,
  total,
  choice,
  onAnswer,
  cardHeader,
}: QuizQuestionCardProps) {
  const t = useTranslation();
  const [selected, setSelected] = useState(userAnswer ?? choice);
  const [isFirst] = useState(() => firstOfWindow(LOCK_MS));

  const answer = (score: number) => {
    const isSent = userAnswer !== undefined && score === selected;
    if (isSent || !isFirst()) return;
    setSelected(score);
    onAnswer(score, id, index);
  };

  const ends = new Map([
    [1, t('weekly-quiz.question_sdisagree')],
    [5, t('weekly-quiz.question_sagree')],
  ]);
  const labelOf = (score: number) =>
    [t('accessibility.score', { count: score }), ends.get(score)].filter(Boolean).join(', ');

  return (
    <Card inline="br:8 mnh:50% mxh:90%">
      {cardHeader}
      <ScrollView bounces={false} contentContainerStyle={{ padding: 20 }}>
        <Row inline="jc:space-between mb:12">
          {index === undefined || total === undefined ? null : (
            <Label
              caption1Bold
              color={Colors.primaryColor}
              tr="weekly-quiz.question_number"
              trOptions={{ current: index + 1, total }}
            />
          )}
          {contentTopic ? (
            <Label caption1 colorLight numberOfLines={1} inline="ml:10">
              {contentTopic.name}
            </Label>
          ) : null}
        </Row>
        <Label title1Bold accessibilityRole="header">
          {question}
        </Label>
      </ScrollView>
      <Separator />
      <Column inline="ph:16 pt:16 pb:20">
        <Row aria-hidden inline="jc:space-between mb:12">
          <Label caption1 colorLight tr="weekly-quiz.question_sdisagree" inline="w:100" />
          <Label caption1 colorLight right tr="weekly-quiz.question_sagree" inline="w:100" />
        </Row>
        <Row role="radiogroup" accessibilityLabel={question} inline="jc:space-between">
          {SCORES.map(score => (
            <QuestionIcon
              key={score}
              score={score}
              selected={score === selected}
              label={labelOf(score)}
              onPress={() => answer(score)}
            />
          ))}
        </Row>
      </Column>
    </Card>
  );
}
