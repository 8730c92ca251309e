import type { PageProps } from '@/components';
import { useFeatures } from '@/core/toggles';

import { useSignUpOrSignIn } from '../session/useSignUpOrSignIn';
import type { SignInOutcome } from '../signIn/signInOutcome';
import { ClassicWelcome } from './ClassicWelcome';
import { useSignUp } from './useSignUp';
import { ValuePropositionWelcomeScreen } from './ValuePropositionWelcomeScreen';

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
