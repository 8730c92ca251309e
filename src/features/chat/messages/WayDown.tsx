import { CountBadge, ImageIcon, Pressable } from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';

interface Props {
  /** What came while the user read further up. */
  newCount: number;
  onPress: () => void;
}

export function WayDown({ newCount, onPress }: Props) {
  const t = useTranslation();
  const name = t('accessibility.latest_messages');
  return (
    <Pressable
      accessibilityLabel={newCount ? `${name}, ${t('stream.unread_messages')}: ${newCount}` : name}
      onPress={onPress}
      inline="pos:absolute r:16 b:16 w:44 h:44 br:22 @center bg:@light @mediumShadow"
    >
      <ImageIcon icon="backIcon" rotate={-90} size={20} color={Colors.primaryColor} />
      {newCount ? <CountBadge count={newCount} inline="pos:absolute t:-6 r:-4" /> : null}
    </Pressable>
  );
}
