import { Platform, Switch as PlatformSwitch } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { Colors, lighten } from '@/core/theme';
import { android } from '@/lib/config';

import { Row, type RowProps } from '../layout/boxes';
import { Label } from '../text/Label';

interface SwitchProps extends RowProps {
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
  color?: string;
  offColor?: string;
  disabled?: boolean;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
}

/**
 * React Native Web has a prop of its own for the thumb of a switch that is
 * on, and doesn't dim a disabled one.
 */
const inBrowser = (disabled?: boolean) =>
  Platform.OS === 'web' && {
    activeThumbColor: Colors.light,
    style: { opacity: disabled ? 0.5 : 1 },
  };

export const Switch = ({
  isChecked,
  onChange,
  color = Colors.primaryColor,
  offColor = Colors.disabled,
  disabled,
  label,
  labelStyle,
  accessibilityLabel = label,
  ...rest
}: SwitchProps) => (
  <Row {...rest}>
    <PlatformSwitch
      value={isChecked}
      onValueChange={onChange}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      trackColor={{ false: offColor, true: color }}
      ios_backgroundColor={offColor}
      thumbColor={android() ? (isChecked ? color : lighten(offColor, 0.5)) : undefined}
      {...inBrowser(disabled)}
    />
    {label ? <Label style={labelStyle}>{label}</Label> : null}
  </Row>
);
