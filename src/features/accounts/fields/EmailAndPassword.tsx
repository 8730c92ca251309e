import { useRef, useState } from 'react';

import { Button, Form, Gap, Label, Pressable } from '@/components';
import { useEmailValidator, usePasswordValidator } from '@/core/hooks';
import { usePersistedState } from '@/core/settings';
import type { TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';

import { TYPED_EMAIL } from '../session/unfinishedSignUp';
import { AccountEmailInput } from './AccountEmailInput';
import { AccountPasswordInput } from './AccountPasswordInput';

interface Props {
  /** While it runs, the caller sets `loading`. */
  commit: (email: string, password: string) => unknown;
  loading: boolean;
  /** Another way of signing in runs. */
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
  const [typedEmail, setEmail] = usePersistedState<string>(TYPED_EMAIL);
  const email = typedEmail ?? '';
  const [password, setPassword] = useState('');
  const isEmailValid = useEmailValidator(email);
  const isPasswordValid = usePasswordValidator(password);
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
        isNew={!resetPassword}
        onSubmitEditing={submit}
      />
      {resetPassword ? (
        <Pressable onPress={resetPassword} disabled={isBusy} hitSlop={10} inline="as:flex-start">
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
