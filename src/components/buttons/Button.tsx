import { memo } from 'react';
import { View } from 'react-native';
import { RectButton } from 'react-native-gesture-handler';

import { useSafeDimensions } from '@/core/theme';
import { android } from '@/lib/config';

import { Pressable } from '../pressing/Pressable';
import { useSinglePress } from '../pressing/useSinglePress';
import { ButtonContent } from './ButtonContent';
import type { ButtonProps } from './buttonProps';
import { extractStyle } from './extractStyle';
import { NativeButton } from './NativeButton';

function FilledButton({ rect, onPress, testID = 'button', ...props }: ButtonProps) {
  const { style: _style, inline: _inline, children: _children, ...rest } = props;
  const { bottom } = useSafeDimensions();
  const { container, label, disabledLayer } = extractStyle(props, bottom);
  const press = useSinglePress(onPress);
  const isDisabled = Boolean(props.loading || props.disabled);

  const content = (
    <>
      {disabledLayer ? <View style={disabledLayer} /> : null}
      <ButtonContent {...props} color={label} />
    </>
  );
  if (rect && android()) {
    return (
      <RectButton
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={props.accessibilityLabel}
        enabled={!isDisabled}
        onPress={press}
        style={container}
      >
        {content}
      </RectButton>
    );
  }
  return (
    <Pressable
      {...rest}
      button
      testID={testID}
      aria-busy={props.loading}
      disabled={isDisabled}
      onPress={press}
      style={container}
    >
      {content}
    </Pressable>
  );
}

/** Its label is what a screen reader says; `testID` is for tests. */
export const Button = memo(function Button(props: ButtonProps) {
  return props.native ? <NativeButton {...props} /> : <FilledButton {...props} />;
});
