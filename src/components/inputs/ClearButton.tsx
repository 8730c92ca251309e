import { useTranslation } from '@/core/texts';

import { ImageIcon } from '../icons/ImageIcon';
import { Pressable } from '../pressing/Pressable';

export function ClearButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <Pressable
      testID="search_clear_cta"
      accessibilityLabel={t('accessibility.clear_search')}
      hitSlop={10}
      onPress={onPress}
      inline="w:24 h:24 br:12 bg:@black o:0.2 @center"
    >
      <ImageIcon icon="closeIcon" size={18} light />
    </Pressable>
  );
}
