import { useState, type Ref } from 'react';

import { InputLabel, PasswordInput } from '@/components';
import { useTranslation } from '@/core/texts';

interface Props {
  password: string;
  setPassword: (password: string) => void;
  invalid: boolean;
  /** Lets password managers offer a new one instead of the one they know. */
  isNew?: boolean;
  onSubmitEditing?: () => void;
  ref?: Ref<{ focus: () => void }>;
}

export function AccountPasswordInput({
  password,
  setPassword,
  invalid,
  isNew,
  onSubmitEditing,
  ref,
}: Props) {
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
