import { useState, type ReactNode } from 'react';

import { Button, Footer, Form, HeaderButton, Label, Modal } from '@/components';
import { useAnalytics } from '@/core/analytics';
import { useEmailValidator, useTask } from '@/core/hooks';
import { resetPassword } from '@/core/identity';
import { useTranslation } from '@/core/texts';
import { useAlert, useShowErrorAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';

import { AccountEmailInput } from '../fields/AccountEmailInput';
import { AccountPage } from '../fields/AccountPage';

interface ResetPasswordBaseProps {
  onCompleted: () => void;
  headerButton?: ReactNode;
}

function ResetPasswordBase({ onCompleted, headerButton }: ResetPasswordBaseProps) {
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

/** The form as a separate screen. */
export function ResetPassword() {
  const { goBack } = useScreenNavigation();
  return (
    <ResetPasswordBase
      onCompleted={goBack}
      headerButton={<HeaderButton atop icon="backIcon" onPress={goBack} />}
    />
  );
}

interface ResetPasswordModalProps {
  visible: boolean;
  onDismiss: () => void;
}

export function ResetPasswordModal({ visible, onDismiss }: ResetPasswordModalProps) {
  const t = useTranslation();
  return (
    <Modal
      visible={visible}
      inline="m:0"
      accessibilityLabel={t('accounts.reset_password_title')}
      onBackButtonPress={onDismiss}
    >
      <ResetPasswordBase
        onCompleted={onDismiss}
        headerButton={<HeaderButton atop right icon="closeIcon" onPress={onDismiss} />}
      />
    </Modal>
  );
}
