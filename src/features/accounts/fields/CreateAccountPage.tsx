import type { ComponentProps, ReactNode } from 'react';

import { Column, Footer } from '@/components';
import { TermsAndConditions } from '@/features/shared/onboardingKit';

import { AccountPage } from '../AccountPage';
import { EmailAndPassword } from './EmailAndPassword';

type Props = Pick<ComponentProps<typeof EmailAndPassword>, 'commit' | 'loading'> & {
  headerButton?: ReactNode;
};

/** Where an address and a password make an account. */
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
