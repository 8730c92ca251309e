import { Column, Footer, HeaderButton, type PageProps } from '@/components';
import { TermsAndConditions } from '@/features/shared/onboardingKit';
import { AccountPage } from '../AccountPage';
import { EmailAndPassword } from '../fields/EmailAndPassword';
import { useSignUpOrSignIn } from '../session/useSignUpOrSignIn';
import type { SignInOutcome } from '../signIn/signInOutcome';
import { useSignUp } from './useSignUp';

type Props = Partial<PageProps> & { onAccountCreated: (outcome: SignInOutcome) => unknown };

/** The page of the onboarding on which an address and a password make an account. */
export function Signup({ onAccountCreated, next, previous }: Props) {
  const { signUpOrSignInWithEmail } = useSignUpOrSignIn();
  const { running, signUp } = useSignUp({ onSignedIn: onAccountCreated, next });
  const isBusy = running !== undefined;

  return (
    <AccountPage
      titleTr="accounts.create_account_title2"
      headerButton={<HeaderButton atop icon="backIcon" onPress={previous} disabled={isBusy} />}
      footer={
        <Column inline="mt:30">
          <TermsAndConditions />
          <Footer />
        </Column>
      }
    >
      <EmailAndPassword
        cta="accounts.create_account_cta"
        loading={isBusy}
        commit={(email, password) =>
          signUp('email', () => signUpOrSignInWithEmail(email, password))
        }
      />
    </AccountPage>
  );
}
Signup.displayName = 'Signup';
