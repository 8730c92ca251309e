import { useState } from 'react';

import { Card, Column, Gap, Label, Pressable, ScrollView, type PageProps } from '@/components';
import { firstOfWindow } from '@/components/pressing/throttle';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { StepsGap } from '@/features/shared';
import type { GameQuestionRecord } from '@contract/content';

import { parsePrompt } from './gameRules';

/** The question in segments; those about the person are highlighted. */
function usePrompt(prompt: string) {
  const t = useTranslation();
  const { isTwained, partnerName } = useCurrentPairing();
  const name = isTwained ? partnerName : t('game.question_your_partner');
  return parsePrompt(prompt.replaceAll('partner_name', () => name));
}

interface PromptProps {
  segments: ReturnType<typeof usePrompt>;
  color: string;
}

const QuestionPrompt = ({ segments, color }: PromptProps) => (
  <Label title2Bold accessibilityRole="header">
    {segments.map(({ text, highlighted }, index) =>
      highlighted && segments.length > 1 ? (
        <Label key={index} title2Bold color={color}>
          {text}
        </Label>
      ) : (
        text
      ),
    )}
  </Label>
);

const LETTERS = 'ABCDEFG';
/** The choice is shown for this long before the next question appears. */
const PAUSE_MS = 400;
const LOCK_MS = 600;

interface OptionProps {
  index: number;
  option: string;
  color: string;
  selected: boolean;
  onPress: () => void;
}

const QuestionOption = ({ index, option, color, selected, onPress }: OptionProps) => (
  <Pressable
    resize
    vibrate="medium"
    accessibilityRole="radio"
    aria-checked={selected}
    accessibilityLabel={option}
    onPress={onPress}
    inline="fd:row ai:center mt:12 mnh:50 pv:8 pl:10 pr:20 br:25 o:0.95 @cardShadow"
    style={{ backgroundColor: selected ? color : Colors.backgroundColor }}
  >
    <Column
      inline="w:32 h:32 br:16 @center"
      style={{ backgroundColor: selected ? Colors.backgroundColor : color }}
    >
      <Label callout color={selected ? color : Colors.backgroundColor}>
        {LETTERS[index]}
      </Label>
    </Column>
    <Label callout white={selected} inline="f:1 ml:12">
      {option}
    </Label>
  </Pressable>
);

interface Props extends Partial<PageProps> {
  question: GameQuestionRecord;
  /** Whether the question is about the user; otherwise about the partner. */
  isUser: boolean;
  questionIndex: number;
  total: number;
  /** The option that the user chose here earlier. */
  optionId?: string;
  onAnswer: (questionId: string, optionId: string) => void;
}

export function GameQuestion(props: Props) {
  const { question, isUser, questionIndex, total, onAnswer, next } = props;
  const [chosenId, setChosenId] = useState(props.optionId);
  const [isFirst] = useState(() => firstOfWindow(LOCK_MS));
  const color = isUser ? Colors.primaryColor : Colors.highlight;
  const segments = usePrompt(isUser ? question.userPrompt : question.partnerPrompt);

  const choose = (optionId: string) => {
    if (!isFirst()) return;
    setChosenId(optionId);
    setTimeout(() => {
      onAnswer(question.id, optionId);
      // Has no effect if the user has left this page in the meantime.
      next?.();
    }, PAUSE_MS);
  };
  return (
    <Column inline={['f:1', isUser ? 'bg:@primaryColorLight' : 'bg:@lightHighlight']}>
      <StepsGap />
      <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1, padding: 20 }}>
        <Card inline="br:8 p:20 mnh:160 mb:12">
          <Label
            caption1Bold
            color={color}
            tr="game.question_counter"
            trOptions={{ index: questionIndex + 1, total }}
            inline="mb:12"
          />
          <QuestionPrompt segments={segments} color={color} />
        </Card>
        <Column role="radiogroup" aria-label={segments.map(({ text }) => text).join('')}>
          {question.options.map(({ id, text }, index) => (
            <QuestionOption
              key={id}
              index={index}
              option={text}
              color={color}
              selected={id === chosenId}
              onPress={() => choose(id)}
            />
          ))}
        </Column>
        <Gap bottom />
      </ScrollView>
    </Column>
  );
}
GameQuestion.displayName = 'GameQuestion';
