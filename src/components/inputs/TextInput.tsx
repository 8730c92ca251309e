import { memo, type Ref, type RefObject } from 'react';
import type { TextInput as PlatformTextInput, TextInputProps as PlatformProps } from 'react-native';

import { Colors } from '@/core/theme';

import { Column, Row } from '../layout/boxes';
import { Separator } from '../layout/spacing';
import {
  useBaseTextInputComponent,
  MaskedTextInput,
  toNextField,
  type Focusable,
} from './baseInputs';
import { FieldIcon, type FieldIconProps } from './FieldIcon';
import { InputLabel } from './InputLabel';
import { schemeColors, textInputStyle, type TextInputLook } from './textInputStyle';

interface TextInputProps
  extends
    Omit<PlatformProps, 'style'>,
    TextInputLook,
    Pick<FieldIconProps, 'copy' | 'onCopy' | 'hideIcon' | 'errorTr'> {
  separatorColor?: string;
  iconColor?: string;
  /** Reserves a line for `errorTr` under the field. */
  showInputLabel?: boolean;
  /** Such as "[___]{-}[___]": see `applyMask`. */
  mask?: string;
  /** The field that the return key moves to. */
  next?: RefObject<Focusable | null>;
  ref?: Ref<PlatformTextInput>;
}

export const TextInput = memo(function TextInput({
  large,
  small,
  light,
  dark,
  style,
  inline,
  separatorColor,
  iconColor,
  copy,
  onCopy,
  hideIcon,
  errorTr,
  showInputLabel,
  mask,
  next,
  ...input
}: TextInputProps) {
  const BaseInput = useBaseTextInputComponent();
  const look = textInputStyle({ large, small, light, dark, style, inline });
  const colors = schemeColors({ light, dark });
  const props = {
    accessibilityLabel: input.placeholder,
    'aria-invalid': Boolean(errorTr),
    ...input,
    ...(next && toNextField(next, input.onSubmitEditing)),
    selectionColor: colors.selection ?? input.selectionColor,
    placeholderTextColor: colors.placeholder ?? input.placeholderTextColor ?? Colors.textColorLight,
  };

  return (
    <Column style={look.container}>
      <Row>
        {mask ? (
          <MaskedTextInput {...props} mask={mask} style={[look.text, { minHeight: 28 }]} />
        ) : (
          <BaseInput {...props} style={look.text} />
        )}
        <FieldIcon
          copy={copy}
          onCopy={onCopy}
          hideIcon={hideIcon}
          errorTr={errorTr}
          value={input.value}
          color={iconColor ?? colors.icon}
        />
      </Row>
      <Separator color={separatorColor ?? colors.separator} />
      {showInputLabel ? <InputLabel error tr={errorTr} visible={Boolean(errorTr)} /> : null}
    </Column>
  );
});
