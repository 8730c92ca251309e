import { useState, type RefObject } from 'react';

import { TextInput } from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';

interface Props {
  email: string;
  setEmail: (email: string) => void;
  invalid: boolean;
  onSubmitEditing?: () => void;
  /** The field that the return key moves to. */
  next?: RefObject<{ focus: () => void } | null>;
}

export function AccountEmailInput({ email, setEmail, invalid, onSubmitEditing, next }: Props) {
  const t = useTranslation();
  const [isFocused, setFocused] = useState(false);
  const isWrong = email !== '' && !isFocused && invalid;
  const accent = isWrong ? Colors.highlight : Colors.primaryColor;

  const leave = () => {
    setFocused(false);
    setEmail(email.trim());
  };

  return (
    <TextInput
      value={email}
      onChangeText={setEmail}
      onFocus={() => setFocused(true)}
      onBlur={leave}
      onSubmitEditing={onSubmitEditing}
      next={next}
      placeholder={t('accounts.your_email_placeholder')}
      placeholderTextColor={Colors.textColorLightest}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      textContentType="emailAddress"
      returnKeyType="next"
      errorTr={isWrong ? 'accounts.wrong_email_format' : undefined}
      showInputLabel
      separatorColor={accent}
      iconColor={accent}
      selectionColor={accent}
    />
  );
}
