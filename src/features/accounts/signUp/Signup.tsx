import { PageBackButton, type PageProps } from '@/components';

import { CreateAccountPage } from '../fields/CreateAccountPage';
import { useSignUpOrSignIn } from '../session/useSignUpOrSignIn';
import type { SignInOutcome } from '../signIn/signInOutcome';
import { useSignUp } from './useSignUp';

type Props = Partial<PageProps> & { onAccountCreated: (outcome: SignInOutcome) => unknown };

/** The page of the onboarding for those who have no account yet. */
export function Signup({ onAccountCreated, isVisible, next, previous }: Props) {
  const { signUpOrSignInWithEmail } = useSignUpOrSignIn();
  const { running, signUp } = useSignUp({ onSignedIn: onAccountCreated, next });
  const isBusy = running !== undefined;

  return (
    <CreateAccountPage
      headerButton={
        <PageBackButton depth={isVisible ? 1 : 0} onPress={previous} disabled={isBusy} />
      }
      loading={isBusy}
      commit={(email, password) => signUp('email', () => signUpOrSignInWithEmail(email, password))}
    />
  );
}
Signup.displayName = 'Signup';
