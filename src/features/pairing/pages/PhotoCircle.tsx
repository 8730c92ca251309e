import { IconBadge, ImageIcon, Pressable } from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors, withAlpha } from '@/core/theme';
import { UserAvatar } from '@/features/shared/avatars/UserAvatar';

interface Props {
  hasPhoto: boolean;
  onPress: () => void;
}

/** The user's photo, or the place for it. */
export function PhotoCircle({ hasPhoto, onPress }: Props) {
  const t = useTranslation();
  return (
    <Pressable
      accessibilityLabel={t('partner-pairing.add_photo')}
      onPress={onPress}
      inline="@center as:center w:160 h:160 br:80"
    >
      {hasPhoto ? (
        <>
          <UserAvatar isUser size={154} />
          <IconBadge icon="doneIcon" color={Colors.tertiaryColor} size={32} offset={8} />
        </>
      ) : (
        <ImageIcon icon="aboutYouIcon" size={148} color={withAlpha(Colors.primaryColor, 0.25)} />
      )}
    </Pressable>
  );
}
