import type { PropsWithChildren } from 'react';

import { Column } from '../layout/Column';
import { Gap } from '../layout/Gap';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import type { LabelProps } from '../text/Label';
import { CTA } from './CTA';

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
        {/* Keeps its height without a link, so that all titles stand alike. */}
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
