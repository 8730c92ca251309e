import type { PropsWithChildren } from 'react';

import { CTA } from './buttons/CTA';
import { Column, Row } from './layout/boxes';
import { Gap } from './layout/spacing';
import { Label, type LabelProps } from './text/Label';

interface OnboardingScreenProps {
  titleTr: LabelProps['tr'];
  descriptionTr?: LabelProps['tr'];
  skipTr?: LabelProps['tr'];
  onSkip?: () => void;
}

/** The page layout that the pages of onboarding share. */
export function OnboardingScreen({
  titleTr,
  descriptionTr,
  skipTr,
  onSkip,
  children,
}: PropsWithChildren<OnboardingScreenProps>) {
  return (
    <Column inline="f:1">
      <Gap top />
      <Column inline="mh:20 mb:20 mt:10">
        {/* Keeps its height when there is no link, so that all titles are at the same height. */}
        <Row inline="h:44 jc:flex-end">{skipTr ? <CTA tr={skipTr} onPress={onSkip} /> : null}</Row>
        <Column inline="mt:10">
          <Label title1Bold tr={titleTr} accessibilityRole="header" />
          {descriptionTr ? <Label body tr={descriptionTr} inline="mt:20" /> : null}
        </Column>
      </Column>
      {children}
    </Column>
  );
}
