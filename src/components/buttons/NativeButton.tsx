import { parseInline } from '@/core/theme';

import { Pressable } from '../pressing/Pressable';
import { useSinglePress } from '../pressing/useSinglePress';
import { Label } from '../text/Label';
import type { ButtonProps } from './buttonProps';
import { buttonColours } from './extractStyle';

export function NativeButton({
  tr,
  trOptions,
  children,
  onPress,
  loading,
  disabled,
  style,
  inline,
  ...rest
}: ButtonProps) {
  const isDisabled = loading || disabled;
  return (
    <Pressable
      testID="native_button"
      {...rest}
      disabled={isDisabled}
      onPress={useSinglePress(onPress)}
      style={[{ padding: 10 }, style, parseInline(inline), { opacity: isDisabled ? 0.4 : 1 }]}
    >
      <Label callout color={buttonColours(rest).label} tr={tr} trOptions={trOptions}>
        {children}
      </Label>
    </Pressable>
  );
}
