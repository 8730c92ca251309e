import type { ComponentProps, ReactNode } from 'react';

import { Column, Footer } from '@/components';
import { TermsAndConditions } from '@/features/shared/onboardingKit';

import { AccountPage } from '../AccountPage';
import { EmailAndPassword } from './EmailAndPassword';

type Props = Pick<ComponentProps<typeof EmailAndPassword>, 'commit' | 'loading'> & {
  headerButton?: ReactNode;
};

/** Creates an account with an address and a password. */
export const CreateAccountPage = ({ headerButton, ...form }: Props) => (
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
