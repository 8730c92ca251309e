import { Label, Pressable } from '@/components';
import { Colors, useSafeDimensions } from '@/core/theme';

interface Props {
  onPress: (canComplete?: boolean) => void;
  /** There is something to go on with; otherwise the step is skipped. */
  canComplete?: boolean;
}

export function NextHeaderButton({ onPress, canComplete }: Props) {
  const { top } = useSafeDimensions();
  return (
    <Pressable
      hitSlop={10}
      onPress={() => onPress(canComplete)}
      inline="pos:absolute r:20 z:2"
      style={{ top: top + 20 }}
    >
      <Label
        body
        semibold
        color={Colors.primaryColor}
        tr={canComplete ? 'partner-pairing.codes_next_cta' : 'interests.skip_cta'}
      />
    </Pressable>
  );
}
