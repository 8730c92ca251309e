import { Column, Filler, Gap, Label, type PageProps } from '@/components';
import { lazyPart } from '@/core/lazyParts';
import { Colors, useViewport } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import {
  BottomDome,
  CoupleHoldingCups,
  TermsAndConditions,
  TextLogo,
} from '@/features/shared/onboardingKit';

import { useSignUpOrSignIn } from '../session/useUserBootstrap';
import type { SignInOutcome } from '../signIn/signInOutcome';
import { LoginLink, SignupButtons, type WelcomeProps } from './SignInButtons';
import { useSignUp } from './useSignUp';

type Props = Partial<PageProps> & {
  onLogin: () => void;
  onCreateWithEmail: () => void;
  onSocialSignIn: (outcome: SignInOutcome) => unknown;
  /** An earlier session is being restored. */
  loading: boolean;
};

/** The first page for users who are not signed in. */
export function WelcomeLandingPage({
  onLogin,
  onCreateWithEmail,
  onSocialSignIn,
  loading,
  next,
}: Props) {
  const { hasSignupRedesign } = useFeatures();
  const { signUpOrSignInWithApple, signUpOrSignInWithGoogle } = useSignUpOrSignIn();
  const { running, signUp } = useSignUp({ onSignedIn: onSocialSignIn, next });
  const Layout = hasSignupRedesign ? ValuePropositionWelcomeScreen : ClassicWelcome;

  const goOn = (choose: () => void) => () => {
    choose();
    next?.();
  };

  return (
    <Layout
      running={loading ? 'all' : running}
      onLogin={goOn(onLogin)}
      onEmail={goOn(onCreateWithEmail)}
      onApple={() => signUp('apple', signUpOrSignInWithApple)}
      onGoogle={() => signUp('google', signUpOrSignInWithGoogle)}
    />
  );
}
WelcomeLandingPage.displayName = 'OnboardingWelcome';

/** In lower windows, such as a zoomed page, the picture would cover the logo and the text. */
const MIN_HEIGHT_WITH_PICTURE = 560;

function ClassicWelcome({ running, onLogin, ...actions }: WelcomeProps) {
  const { height } = useViewport();
  const hasPicture = height >= MIN_HEIGHT_WITH_PICTURE;
  return (
    <Column inline="f:1 bg:@light">
      <Column inline={['f:1 bg:@primaryColor', hasPicture ? 'mb:-20' : 'mb:16']}>
        <Gap top />
        <LoginLink running={running} color={Colors.light} onPress={onLogin} />
        <Filler />
        <Column inline="ai:center">
          <TextLogo />
          <Gap height={height * 0.04} />
          <Label title2 white center tr="onboarding.welcome1_subtitle" inline="mh:10" />
        </Column>
        <Filler flex={15} />
        {hasPicture ? <BottomDome /> : null}
      </Column>
      {hasPicture ? <CoupleHoldingCups /> : null}
      <SignupButtons running={running} {...actions} />
      <TermsAndConditions />
      <Gap bottom />
    </Column>
  );
}

const SignupSlideCarousel = lazyPart(() =>
  import('./SignupSlideCarousel').then(module => module.SignupSlideCarousel),
);

function ValuePropositionWelcomeScreen({ running, onLogin, ...actions }: WelcomeProps) {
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
