import { memo } from 'react';

import { Colors } from '@/core/theme';

import { Row, type RowProps } from '../layout/Row';
import { LeftShape, RightShape } from './LogoHalf';

interface LogoProps extends RowProps {
  size?: number;
  color1?: string;
  color2?: string;
}

export const Logo = memo(function Logo({
  size = 34,
  color1 = Colors.light,
  color2 = Colors.secondaryColor,
  style,
  ...rest
}: LogoProps) {
  const width = size * 1.234;
  const leftHeight = size * 0.53;
  const box = {
    width,
    height: size,
    justifyContent: 'space-between',
    alignItems: 'flex-end',
  } as const;
  return (
    <Row {...rest} style={[style, box]}>
      <LeftShape
        color={color1}
        height={leftHeight}
        width={leftHeight * 0.67}
        style={{ marginBottom: width * 0.095 }}
      />
      <RightShape color={color2} height={size} width={size * 0.7} />
    </Row>
  );
});
