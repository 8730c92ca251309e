import { memo, type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { useTranslation } from '@/core/texts';
import { Colors, parseInline, Typography, withAlpha } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';
import { Row } from '../layout/boxes';
import { type Focusable, toNextField } from './baseInputs';
import { InputLabel } from './InputLabel';

interface Props {
  error?: boolean;
  color: string;
  hidden: boolean;
  /** Absent while there is no password to show. */
  onToggle?: () => void;
}

function PasswordIcon({ error, color, hidden, onToggle }: Props) {
  const t = useTranslation();
  if (error) return <ImageIcon icon="closeIcon" color="highlight" />;
  return (
    <ImageIcon
      icon="hideIcon"
      color={withAlpha(color, hidden ? 1 : 0.3)}
      disabled={!onToggle}
      onPress={onToggle}
      accessibilityLabel={t(hidden ? 'accessibility.show_password' : 'accessibility.hide_password')}
    />
  );
}

interface PasswordInputProps extends Omit<TextInputProps, 'style'> {
  /** Whether the caller accepts the password. */
  valid?: boolean;
  error?: boolean;
  disableWarning?: boolean;
  textColor?: string;
  separatorColor?: string;
  /** The field that the return key moves to. */
  next?: RefObject<Focusable | null>;
  ref?: Ref<Focusable>;
}

export const PasswordInput = memo(function PasswordInput({
  valid,
  error,
  disableWarning,
  textColor = Colors.dark,
  placeholderTextColor = Colors.textColorLightest,
  separatorColor,
  next,
  ref,
  ...input
}: PasswordInputProps) {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }), []);
  const [hidden, setHidden] = useState(true);

  const accent = separatorColor ?? (error ? Colors.highlight : Colors.primaryColor);
  const isNew = input.textContentType === 'newPassword';

  return (
    <>
      <Row style={{ borderBottomWidth: 1, borderColor: accent }}>
        <TextInput
          accessibilityLabel={input.placeholder}
          aria-invalid={error}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete={isNew ? 'new-password' : 'current-password'}
          returnKeyType="done"
          {...input}
          {...(next && toNextField(next, input.onSubmitEditing))}
          ref={field}
          secureTextEntry={hidden}
          selectionColor={accent}
          placeholderTextColor={placeholderTextColor}
          style={[styles.input, { color: textColor }]}
        />
        <PasswordIcon
          error={error}
          color={accent}
          hidden={hidden}
          onToggle={input.value ? () => setHidden(!hidden) : undefined}
        />
      </Row>
      {disableWarning ? null : <InputLabel error visible={Boolean(input.value) && !valid} />}
    </>
  );
});

const styles = StyleSheet.create({
  input: {
    ...Typography(Colors).title2,
    ...parseInline('fg:1 fs:1 mnw:0 mnh:28 pv:10'),
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
