import { memo, type ReactElement, type ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';

import type { TextKey, TextOptions } from '@/core/texts';
import { parseInline, useSafeDimensions } from '@/core/theme';

import { Column, Row } from '../layout/boxes';
import { Pressable, type PressableProps } from '../pressing/Pressable';
import { useSinglePress } from '../pressing/throttle';
import { Label } from '../text/Label';
import { ButtonArea } from './ButtonArea';
import { buttonColours, extractStyle, type ButtonLook } from './extractStyle';

interface ButtonProps extends ButtonLook, Omit<PressableProps, keyof ButtonLook | 'onPress'> {
  /** A double tap calls it once. */
  onPress: () => void;
  tr?: TextKey;
  trOptions?: TextOptions;
  /** The label, when `tr` is not given. */
  children?: ReactNode;
  /** Draws an icon before the label, in the label's colour. `ButtonWithIcon` does this for the icon set. */
  drawIcon?: (color: string) => ReactNode;
  iconSize?: number;
  /** Any element before the label. */
  iconComponent?: ReactElement;
  /** A plain text that can be pressed, without a background. */
  native?: boolean;
  /** On Android, uses the gesture library's own touchable. */
  rect?: boolean;
}

type Props = Pick<
  ButtonProps,
  'tr' | 'trOptions' | 'children' | 'drawIcon' | 'iconSize' | 'iconComponent' | 'loading'
> & { color: string };

/** iOS draws it no smaller. */
const SPINNER = 20;

function ButtonContent(props: Props) {
  const { tr, trOptions, children, drawIcon, iconSize = 16, iconComponent, loading, color } = props;
  // Pull half of the icon's width out of the layout, so that the label stays centred.
  const beside = { marginRight: 6, marginLeft: -iconSize / 2 };

  return (
    <Row inline={drawIcon || iconComponent ? 'fg:1 ph:16' : 'fg:1 ph:8'}>
      {loading ? (
        <Column inline="@center" style={[beside, { width: SPINNER, height: SPINNER }]}>
          <ActivityIndicator size={16} color={color} />
        </Column>
      ) : (
        drawIcon && <Column style={beside}>{drawIcon(color)}</Column>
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

/** The label is also what a screen reader says. `testID` is for tests only. */
export const Button = memo(function Button(props: ButtonProps) {
  return props.native ? <NativeButton {...props} /> : <FilledButton {...props} />;
});
