import type { ReactNode } from 'react';
import { Button, Filler, OnboardingScreen, type PageProps } from '@/components';
import type { TextKey } from '@/core/texts';

type Props = Pick<PageProps, 'next'> & {
  titleTr: TextKey;
  descriptionTr: TextKey;
  testID: string;
  /** The page's picture. */
  children: ReactNode;
};

export const IntroPage = ({ titleTr, descriptionTr, testID, next, children }: Props) => (
  <OnboardingScreen titleTr={titleTr} descriptionTr={descriptionTr}>
    {children}
    <Filler />
    <Button below testID={testID} tr="onboarding.welcome2_cta" onPress={next} inline="mh:20" />
  </OnboardingScreen>
);
