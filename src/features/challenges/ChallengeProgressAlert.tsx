import { useEffect, useState } from 'react';

import { Column, HtmlLabel, Label, ProgressBar, Row } from '@/components';
import { Colors } from '@/core/theme';

import { ChallengeIcon } from './ChallengeIcon';

interface Props {
  title: string;
  current: number;
  target: number;
}

/** Counts the conversation that was just finished. */
export function ChallengeProgressAlert({ title, current, target }: Props) {
  const [count, setCount] = useState(Math.max(0, current - 1));
  useEffect(() => {
    const timer = setTimeout(() => setCount(current), 750);
    return () => clearTimeout(timer);
  }, [current]);
  const left = target - current;
  return (
    <Column inline="bg:@primaryColorLighter mt:-8">
      <Row inline="mb:8">
        <ChallengeIcon size={24} backgroundColor={Colors.primaryColorLight} />
        <Label bodyBold numberOfLines={1} inline="ml:6">
          {title}
        </Label>
      </Row>
      <Row>
        <Row inline="h:50 mnw:100 ph:7 br:10 bw:1 bc:@borderColor jc:flex-end">
          <Label largeTitle number color={Colors.primaryColor}>
            {count}
          </Label>
          <Label title2Bold color={Colors.transparentDark} inline="ml:4">
            /{target}
          </Label>
        </Row>
        <Column inline="f:1 ml:10">
          {left === 1 ? (
            <HtmlLabel caption1 tr="challenges.challenge_alert_one_left" />
          ) : (
            <HtmlLabel
              caption1
              tr="challenges.challenge_alert_n_left"
              trOptions={{ count: left }}
            />
          )}
          <ProgressBar
            progress={count / target}
            height={10}
            borderRadius={10}
            color={count >= target ? Colors.tertiaryColor : Colors.primaryColor}
            unfilledColor={Colors.lightGrey}
            inline="mt:10"
          />
        </Column>
      </Row>
    </Column>
  );
}
