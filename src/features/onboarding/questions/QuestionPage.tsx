import type { ComponentProps, ReactNode } from 'react';

import { Button, Column, Filler, OnboardingScreen, ScrollView, SlideInBottom } from '@/components';

type Props = ComponentProps<typeof OnboardingScreen> & {
  /** The options. */
  children: ReactNode;
  hasAnswer: boolean;
  onAnswer: () => void;
  testID: string;
};

/** A question with its options; the way on appears with an answer. */
export const QuestionPage = ({ children, hasAnswer, onAnswer, testID, ...screen }: Props) => (
  <Column inline="f:1">
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <OnboardingScreen {...screen}>
        {children}
        <Filler below height={80} />
      </OnboardingScreen>
    </ScrollView>
    <SlideInBottom visible={hasAnswer} inline="pos:absolute l:20 r:20 b:0">
      <Button below testID={testID} tr="onboarding.welcome2_cta" onPress={onAnswer} />
    </SlideInBottom>
  </Column>
);
