import { Button, IconBadge, ImageIcon, Pressable, type PageProps } from '@/components';
import { useProfile } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { Colors, withAlpha } from '@/core/theme';
import { usePhotoUpload } from '@/features/accounts';
import { UserAvatar } from '@/features/shared/avatars/UserAvatar';

import { PairingScreenType } from '../flow/pageSequences';
import { PairingPage } from './PairingPage';

interface PhotoCircleProps {
  hasPhoto: boolean;
  onPress: () => void;
}

/** The user's photo, or the place for it. */
function PhotoCircle({ hasPhoto, onPress }: PhotoCircleProps) {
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

type Props = Partial<PageProps> & { skipPosition?: 'top-right' | 'secondary-cta' };

export function PairingPhoto({ next = () => undefined, skipPosition = 'top-right' }: Props) {
  const hasPhoto = Boolean(useProfile().profile.userImg);
  const { editUserAvatar } = usePhotoUpload();
  const editPhoto = () => editUserAvatar('pairing');

  const skip = skipPosition === 'secondary-cta' && (
    <Button
      transparent
      textColor={Colors.primaryColor}
      tr="partner-pairing.add_photo_skip"
      onPress={next}
    />
  );
  return (
    <PairingPage
      titleTr="partner-pairing.add_photo"
      descriptionTr="partner-pairing.add_photo_subtitle"
      skipTr={skipPosition === 'top-right' ? 'interests.skip_cta' : undefined}
      onSkip={next}
      footer={
        hasPhoto ? (
          <Button tr="partner-pairing.welcome_cta" onPress={next} />
        ) : (
          <>
            {skip}
            <Button tr="partner-pairing.add_photo_cta" onPress={editPhoto} />
          </>
        )
      }
    >
      <PhotoCircle hasPhoto={hasPhoto} onPress={editPhoto} />
    </PairingPage>
  );
}
PairingPhoto.displayName = PairingScreenType.Photo;
