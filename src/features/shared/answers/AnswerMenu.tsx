import { ImageIcon, TouchableOpacity } from '@/components';
import { vibrateMedium } from '@/components/haptics';
import { useTranslation } from '@/core/texts';

const SLOP = { top: 14, right: 14, bottom: 14, left: 14 };

export function AnswerMenu({ onEdit }: { onEdit?: () => void }) {
  const t = useTranslation();
  const press = () => {
    vibrateMedium();
    onEdit?.();
  };
  return (
    <TouchableOpacity
      accessibilityLabel={t('accessibility.more')}
      hitSlop={SLOP}
      disabled={!onEdit}
      onPress={press}
    >
      <ImageIcon icon="moreIcon" rotate={90} size={20} color="textColorLightest" />
    </TouchableOpacity>
  );
}
