import { Button } from '@/components';
import type { TextKey } from '@/core/texts';

interface Props {
  tr: TextKey;
  loading: boolean;
  onPress: () => void;
}

export const PairButton = (props: Props) => (
  <Button white noShadow {...props} inline="w:100% bw:1 bc:@primaryColor" />
);
