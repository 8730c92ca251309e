import { useState, type ReactNode } from 'react';

import { Button, Footer, Form, Label } from '@/components';
import { useAnalytics } from '@/core/analytics';
import { useEmailValidator, useTask } from '@/core/hooks';
import { resetPassword } from '@/core/identity';
import { useTranslation } from '@/core/texts';
import { useAlert, useShowErrorAlert } from '@/navigation/alerts';

import { AccountPage } from '../AccountPage';
import { AccountEmailInput } from '../fields/AccountEmailInput';

interface Props {
  onCompleted: () => void;
  headerButton?: ReactNode;
}

export function ResetPasswordBase({ onCompleted, headerButton }: Props) {
  const t = useTranslation();
  const analytics = useAnalytics();
  const { info } = useAlert();
  const showErrorAlert = useShowErrorAlert();
  const [email, setEmail] = useState('');
  const isValid = useEmailValidator(email);
  const { running, run } = useTask<'reset'>();

  const reset = () =>
    run('reset', async () => {
      const isSent = await resetPassword(email);
      if (!isSent) return showErrorAlert({ source: 'reset_password' });
      analytics.track('password_reset');
      onCompleted();
      info(t('accounts.toast_reset-email_sent'));
    });

  return (
    <AccountPage
      titleTr="accounts.reset_password_title"
      body={<Label title2 tr="accounts.reset_password_body" inline="mt:10" />}
      headerButton={headerButton}
      footer={<Footer />}
    >
      <Form>
        <AccountEmailInput email={email} setEmail={setEmail} invalid={!isValid} />
        <Button
          tr="accounts.reset_password_cta"
          loading={running === 'reset'}
          disabled={!isValid}
          onPress={reset}
          inline="mt:30"
        />
      </Form>
    </AccountPage>
  );
}
