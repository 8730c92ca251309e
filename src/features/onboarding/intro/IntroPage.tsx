import type { ReactNode } from 'react';

import { Button, OnboardingScreen, type PageProps } from '@/components';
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
    <Button
      below
      testID={testID}
      tr="onboarding.welcome2_cta"
      onPress={next}
      inline="pos:absolute l:20 r:20 b:0"
    />
  </OnboardingScreen>
);
