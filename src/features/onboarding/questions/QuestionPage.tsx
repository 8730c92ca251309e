import { useState, type ComponentProps, type ReactNode } from 'react';

import { Button, Column, Filler, OnboardingScreen, ScrollView, SlideInBottom } from '@/components';
import type { ProfileOption } from '@contract/profile';
import type { OnboardingOption } from '@contract/profileRequests';

import { loadProgress, saveProgress } from '../progress';

/** The ids of the options that are chosen on a page; a restart doesn't lose them. */
export function useChosen(page: string) {
  const [chosen, setChosen] = useState(() => loadProgress().chosen?.[page] ?? []);
  const choose = (ids: string[]) => {
    setChosen(ids);
    saveProgress({ chosen: { ...loadProgress().chosen, [page]: ids } });
  };
  return [chosen, choose] as const;
}

type Props = ComponentProps<typeof OnboardingScreen> & {
  /** The options. */
  children: ReactNode;
  hasAnswer: boolean;
  onAnswer: () => void;
  testID: string;
};

/** A question with its options. The button to continue appears after an option is chosen. */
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

/** Lists every option that was shown with a yes or a no. */
export const toEvent = (options: OnboardingOption[], chosen: string[]) => ({
  source: 'onboarding',
  ...Object.fromEntries(options.map(({ id, trackingName }) => [trackingName, chosen.includes(id)])),
});

/** The chosen options in the profile's format, in the order in which they are offered. */
export const toAnswers = (options: OnboardingOption[], chosen: string[]): ProfileOption[] =>
  options
    .filter(({ id }) => chosen.includes(id))
    .map(({ id, name, trackingName }) => ({ id, name, trackingName }));

/** A shuffled copy, with every order equally likely. */
export function shuffled<Item>(items: readonly Item[]): Item[] {
  const mixed = [...items];
  for (let last = mixed.length - 1; last > 0; last--) {
    const drawn = Math.floor(Math.random() * (last + 1));
    [mixed[last], mixed[drawn]] = [mixed[drawn]!, mixed[last]!];
  }
  return mixed;
}
