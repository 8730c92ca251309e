import { memo } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { parseInline, useSafeDimensions } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Pressable } from '../pressing/Pressable';
import { useSinglePress } from '../pressing/useSinglePress';
import { Label } from '../text/Label';
import { ButtonArea } from './ButtonArea';
import type { ButtonProps } from './buttonProps';
import { buttonColours, extractStyle } from './extractStyle';

type Props = Pick<
  ButtonProps,
  'tr' | 'trOptions' | 'children' | 'icon' | 'iconSize' | 'iconComponent' | 'loading'
> & { color: string };

/** The least that iOS draws it in. */
const SPINNER = 20;

function ButtonContent(props: Props) {
  const { tr, trOptions, children, icon, iconSize = 16, iconComponent, loading, color } = props;
  // Half of the icon hangs over, so that the label stays in the middle.
  const beside = { marginRight: 6, marginLeft: -iconSize / 2 };

  return (
    <Row inline={icon || iconComponent ? 'fg:1 ph:16' : 'fg:1 ph:8'}>
      {loading ? (
        <Column inline="@center" style={[beside, { width: SPINNER, height: SPINNER }]}>
          <ActivityIndicator size={16} color={color} />
        </Column>
      ) : (
        icon && <ImageIcon icon={icon} size={iconSize} color={color} style={beside} />
      )}
      {iconComponent ? <Column style={beside}>{iconComponent}</Column> : null}
      <Label
        callout
        center
        numberOfLines={2}
        inline="pb:1 fs:1"
        color={color}
        tr={tr}
        trOptions={trOptions}
      >
        {children}
      </Label>
    </Row>
  );
}

function NativeButton({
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
