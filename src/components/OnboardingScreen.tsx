import type { PropsWithChildren } from 'react';

import { Colors } from '@/core/theme';

import type { IconName } from './icons/iconNames';
import { ImageIcon } from './icons/ImageIcon';
import { Column, Row } from './layout/boxes';
import { Gap } from './layout/spacing';
import { Pressable } from './pressing/Pressable';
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

interface CTAProps {
  tr?: LabelProps['tr'];
  icon?: IconName;
  onPress?: () => void;
}

/** A small text link that asks for an action. */
export function CTA({ tr, icon, onPress }: CTAProps) {
  return (
    <Pressable onPress={onPress} hitSlop={10} inline="fd:row ai:center">
      {icon ? <ImageIcon icon={icon} color="primaryColor" inline="mr:6" /> : null}
      <Label callout tr={tr} color={Colors.primaryColor} />
    </Pressable>
  );
}
