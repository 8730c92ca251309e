import { ActivityIndicator } from 'react-native';

import { ImageIcon } from '../icons/ImageIcon';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import type { ButtonProps } from './buttonProps';

type Props = Pick<
  ButtonProps,
  'tr' | 'trOptions' | 'children' | 'icon' | 'iconSize' | 'iconComponent' | 'loading'
> & { color: string };

/** The least that iOS draws it in. */
const SPINNER = 20;

export function ButtonContent(props: Props) {
  const { tr, trOptions, children, icon, iconSize = 16, iconComponent, loading, color } = props;
  // Half of the icon hangs over, so that the label stays in the middle.
  const beside = { marginRight: 6, marginLeft: -iconSize / 2 };

  return (
    <Row inline="fg:1 ph:8">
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
        inline="pb:1"
        color={color}
        tr={tr}
        trOptions={trOptions}
      >
        {children}
      </Label>
    </Row>
  );
}
