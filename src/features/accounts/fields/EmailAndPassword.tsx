import { useRef, useState, type Ref } from 'react';

import { Button, Form, Gap, InputLabel, Label, PasswordInput, Pressable } from '@/components';
import { useEmailValidator, usePasswordValidator } from '@/core/hooks';
import { useTranslation, type TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';

import { AccountEmailInput } from './AccountEmailInput';
import { useTypedEmail } from './typedEmail';

interface Props {
  /** While it runs, the caller sets `loading`. */
  commit: (email: string, password: string) => unknown;
  loading: boolean;
  /** Another sign-in method is running. */
  disabled?: boolean;
  cta?: TextKey;
  /** Opens the page for a forgotten password; absent where an account is created. */
  resetPassword?: () => void;
}

export function EmailAndPassword({
  commit,
  loading,
  disabled = false,
  cta = 'accounts.create_account_cta',
  resetPassword,
}: Props) {
  const passwordField = useRef<{ focus: () => void }>(null);
  const [email, setEmail] = useTypedEmail();
  const [password, setPassword] = useState('');
  const isEmailValid = useEmailValidator(email);
  const isNew = !resetPassword;
  const isGoodPassword = usePasswordValidator(password);
  // The page behind the link of a reset e-mail may accept passwords that don't follow the rule for new ones.
  const isPasswordValid = isNew ? isGoodPassword : password !== '';
  const isBusy = loading || disabled;

  const submit = () => {
    if (!isBusy) commit(email, password);
  };

  return (
    <Form>
      <AccountEmailInput
        email={email}
        setEmail={setEmail}
        invalid={!isEmailValid}
        next={passwordField}
      />
      <Gap height={14} />
      <AccountPasswordInput
        ref={passwordField}
        password={password}
        setPassword={setPassword}
        invalid={!isPasswordValid}
        isNew={isNew}
        onSubmitEditing={submit}
      />
      {resetPassword ? (
        <Pressable
          onPress={resetPassword}
          disabled={isBusy}
          hitSlop={10}
          inline="as:flex-start mt:8"
        >
          <Label caption1 tr="accounts.forgot_password" color={Colors.primaryColor} />
        </Pressable>
      ) : null}
      <Button
        tr={cta}
        loading={loading}
        disabled={disabled || !isEmailValid || !isPasswordValid}
        onPress={submit}
        inline="mt:30"
      />
    </Form>
  );
}

interface AccountPasswordInputProps {
  password: string;
  setPassword: (password: string) => void;
  invalid: boolean;
  /** Lets password managers offer a new one instead of the one they know. */
  isNew?: boolean;
  onSubmitEditing?: () => void;
  ref?: Ref<{ focus: () => void }>;
}

function AccountPasswordInput({
  password,
  setPassword,
  invalid,
  isNew,
  onSubmitEditing,
  ref,
}: AccountPasswordInputProps) {
  const t = useTranslation();
  const [isFocused, setFocused] = useState(false);
  const isUnfit = password !== '' && invalid;
  const isWrong = isUnfit && !isFocused;

  return (
    <>
      <PasswordInput
        ref={ref}
        value={password}
        onChangeText={setPassword}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onSubmitEditing={onSubmitEditing}
        placeholder={t('accounts.your_password_placeholder')}
        textContentType={isNew ? 'newPassword' : 'password'}
        error={isWrong}
        disableWarning
      />
      <InputLabel visible={isUnfit} error={isWrong} />
    </>
  );
}
