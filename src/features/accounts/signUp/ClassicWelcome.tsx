import { Column, Filler, Gap, Label } from '@/components';
import { Colors, useViewport } from '@/core/theme';
import {
  BottomDome,
  CoupleHoldingCups,
  TermsAndConditions,
  TextLogo,
} from '@/features/shared/onboardingKit';

import { LoginLink, SignupButtons } from './WelcomeButtons';
import type { WelcomeProps } from './WelcomeButtons';

export function ClassicWelcome({ running, onLogin, ...actions }: WelcomeProps) {
  const { height } = useViewport();
  return (
    <Column inline="f:1 bg:@light">
      <Column inline="f:1 mb:-20 bg:@primaryColor">
        <Gap top />
        <LoginLink running={running} color={Colors.light} onPress={onLogin} />
        <Filler />
        <Column inline="ai:center">
          <TextLogo />
          <Gap height={height * 0.04} />
          <Label title2 white center tr="onboarding.welcome1_subtitle" />
        </Column>
        <Filler flex={15} />
        <BottomDome />
      </Column>
      <CoupleHoldingCups />
      <SignupButtons running={running} {...actions} />
      <TermsAndConditions />
      <Gap bottom />
    </Column>
  );
}
