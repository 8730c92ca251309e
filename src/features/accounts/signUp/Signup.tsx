import type { ComponentProps, ReactNode } from 'react';

import { Column, Footer, PageBackButton, type PageProps } from '@/components';
import { TermsAndConditions } from '@/features/shared/onboardingKit';

import { AccountPage } from '../fields/AccountPage';
import { EmailAndPassword } from '../fields/EmailAndPassword';
import { useSignUpOrSignIn } from '../session/useUserBootstrap';
import type { SignInOutcome } from '../signIn/signInOutcome';
import { useSignUp } from './useSignUp';

type Props = Partial<PageProps> & { onAccountCreated: (outcome: SignInOutcome) => unknown };

/** The onboarding page for users without an account. */
export function Signup({ onAccountCreated, isVisible, next, previous }: Props) {
  const { signUpOrSignInWithEmail } = useSignUpOrSignIn();
  const { running, signUp } = useSignUp({ onSignedIn: onAccountCreated, next });
  const isBusy = running !== undefined;

  return (
    <CreateAccountPage
      headerButton={<PageBackButton isActive={isVisible} onPress={previous} disabled={isBusy} />}
      loading={isBusy}
      commit={(email, password) => signUp('email', () => signUpOrSignInWithEmail(email, password))}
    />
  );
}
Signup.displayName = 'Signup';

type CreateAccountPageProps = Pick<
  ComponentProps<typeof EmailAndPassword>,
  'commit' | 'loading'
> & {
  headerButton?: ReactNode;
};

export const CreateAccountPage = ({ headerButton, ...form }: CreateAccountPageProps) => (
  <AccountPage
    titleTr="accounts.create_account_title2"
    headerButton={headerButton}
    footer={
      <Column inline="mt:30">
        <TermsAndConditions />
        <Footer />
      </Column>
    }
  >
    <EmailAndPassword {...form} />
  </AccountPage>
);
