import { memo } from 'react';
import { View } from 'react-native';

import { useSafeDimensions } from '@/core/theme';

import { useSinglePress } from '../pressing/useSinglePress';
import { ButtonArea } from './ButtonArea';
import { ButtonContent } from './ButtonContent';
import type { ButtonProps } from './buttonProps';
import { extractStyle } from './extractStyle';
import { NativeButton } from './NativeButton';

function FilledButton({ onPress, testID = 'button', ...props }: ButtonProps) {
  const { style: _style, inline: _inline, children: _children, ...rest } = props;
  const { bottom } = useSafeDimensions();
  const { container, label, disabledLayer } = extractStyle(props, bottom);
  const press = useSinglePress(onPress);
  const isDisabled = Boolean(props.loading || props.disabled);

  return (
    <ButtonArea
      {...rest}
      testID={testID}
      aria-busy={props.loading}
      disabled={isDisabled}
      onPress={press}
      style={container}
    >
      {disabledLayer ? <View style={disabledLayer} /> : null}
      <ButtonContent {...props} color={label} />
    </ButtonArea>
  );
}

/** Its label is what a screen reader says; `testID` is for tests. */
export const Button = memo(function Button(props: ButtonProps) {
  return props.native ? <NativeButton {...props} /> : <FilledButton {...props} />;
});
