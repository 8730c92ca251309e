import { Label, Pressable } from '@/components';
import { Colors, useSafeDimensions } from '@/core/theme';

interface Props {
  onPress: (canComplete?: boolean) => void;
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
      <Label body semibold color={Colors.primaryColor} tr="partner-pairing.codes_next_cta" />
    </Pressable>
  );
}
