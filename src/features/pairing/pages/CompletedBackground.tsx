import { Column, RightShape } from '@/components';
import { Colors, useViewport } from '@/core/theme';

export function CompletedBackground() {
  const { width } = useViewport();
  return (
    <Column inline="@bottom ar:2.05 ov:hidden" style={{ pointerEvents: 'none' }}>
      <RightShape color={Colors.highlight} width={width} />
    </Column>
  );
}
