import { Column, Gap } from '@/components';
import { lazyPart } from '@/core/lazyParts';
import { Colors, useViewport } from '@/core/theme';
import { TermsAndConditions } from '@/features/shared/onboardingKit';

import { LoginLink, SignupButtons } from './WelcomeButtons';
import type { WelcomeProps } from './WelcomeButtons';

const SignupSlideCarousel = lazyPart(() =>
  import('./SignupSlideCarousel').then(module => module.SignupSlideCarousel),
);

export function ValuePropositionWelcomeScreen({ running, onLogin, ...actions }: WelcomeProps) {
  const { height } = useViewport();
  return (
    <Column inline="f:1 bg:@primaryColorLight">
      <Column inline="f:1">
        <Gap top />
        <LoginLink running={running} color={Colors.primaryColor} onPress={onLogin} />
      </Column>
      <Column inline="f:1 jc:flex-end">
        <SignupSlideCarousel height={height * 0.6} />
        <Column inline="bg:@light pt:20">
          <SignupButtons running={running} {...actions} />
          <TermsAndConditions />
          <Gap bottom />
        </Column>
      </Column>
    </Column>
  );
}
