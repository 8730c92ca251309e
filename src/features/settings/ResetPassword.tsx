import { useState } from 'react';

import {
  Button,
  Column,
  Container,
  Gap,
  InputLabel,
  Label,
  PasswordInput,
  Pressable,
  ScrollView,
  Toolbar,
} from '@/components';
import { usePasswordValidator, useTask } from '@/core/hooks';
import {
  FirebaseErrors,
  isWrongPassword,
  resetPassword,
  updatePassword,
  useCurrentEmail,
} from '@/core/identity';
import { useTranslation, type TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { lockedAccount } from '@/features/accounts';
import { validatePassword } from '@/lib/utils';
import { useAlert, useShowErrorAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';

interface FieldProps {
  placeholderTr: TextKey;
  value: string;
  onChangeText: (text: string) => void;
  isNew?: boolean;
}

function PasswordField({ placeholderTr, value, onChangeText, isNew = false }: FieldProps) {
  const t = useTranslation();
  const isValid = usePasswordValidator(value);
  const isWrong = isNew && value !== '' && !isValid;
  const [hasFocus, setFocus] = useState(false);
  return (
    <>
      <PasswordInput
        disableWarning
        error={isWrong && !hasFocus}
        placeholder={t(placeholderTr)}
        textContentType={isNew ? 'newPassword' : 'password'}
        value={value}
        onChangeText={onChangeText}
        onFocus={() => setFocus(true)}
        onBlur={() => setFocus(false)}
      />
      <InputLabel visible={isWrong} error={!hasFocus} />
    </>
  );
}

/** Shows the reason for a failure. For a locked account it offers the e-mail for a new password. */
function useShowApiError(sendReset: () => void) {
  const t = useTranslation();
  const showErrorAlert = useShowErrorAlert();
  return (error?: string) => {
    if (error === FirebaseErrors.UserBlocked) return lockedAccount(sendReset);
    const message = isWrongPassword(error)
      ? t('settings.toast_reset-password_incorrect-password')
      : undefined;
    return showErrorAlert({ source: 'reset_password', error, message });
  };
}

/** Changes the password of a user who knows the present one. */
export function ResetPassword() {
  const t = useTranslation();
  const alert = useAlert();
  const { goBack } = useScreenNavigation();
  const email = useCurrentEmail();
  const [current, setCurrent] = useState('');
  const [next, setNext] = useState('');
  const [repeated, setRepeated] = useState('');
  const { running, run } = useTask<'update'>();

  const showErrorAlert = useShowErrorAlert();

  const sendReset = async () => {
    if (!email) return;
    if (await resetPassword(email)) alert.info(t('accounts.toast_reset-email_sent'));
    else showErrorAlert({ source: 'reset_password' });
  };
  const showError = useShowApiError(() => void sendReset());

  const submit = () => {
    if (next !== repeated) return alert.error(t('settings.toast_reset-password_not-match'));
    if (next === current) return alert.error(t('settings.toast_reset-password_cannot-repeat'));
    return run('update', async () => {
      const result = await updatePassword(current, next);
      if (!result.success) return showError(result.error);
      alert.info(t('settings.toast_reset-password_success'));
      return goBack();
    });
  };

  return (
    <Container fill>
      <Toolbar tr="settings.reset_password" back={goBack} />
      <ScrollView automaticallyAdjustKeyboardInsets contentContainerStyle={{ padding: 20 }}>
        <Label body tr="settings.reset_password_current_label" />
        <PasswordField
          placeholderTr="settings.reset_password_current"
          value={current}
          onChangeText={setCurrent}
        />
        <Pressable hitSlop={10} inline="as:flex-start mt:10 mb:30" onPress={() => void sendReset()}>
          <Label callout tr="settings.reset_password_forgot" color={Colors.primaryColor} />
        </Pressable>
        <Label body tr="settings.reset_password_new_label" />
        <PasswordField
          isNew
          placeholderTr="settings.reset_password_new"
          value={next}
          onChangeText={setNext}
        />
        <Gap height={20} />
        <PasswordField
          isNew
          placeholderTr="settings.reset_password_confirmation"
          value={repeated}
          onChangeText={setRepeated}
        />
      </ScrollView>
      <Column inline="mh:20">
        <Button
          tr="settings.reset_password_cta"
          disabled={!current || ![next, repeated].every(validatePassword)}
          loading={running !== undefined}
          onPress={() => void submit()}
        />
        <Gap bottom />
      </Column>
    </Container>
  );
}
