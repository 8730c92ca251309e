import { Button, type PageProps } from '@/components';
import { useProfile } from '@/core/profile';
import { Colors } from '@/core/theme';
import { usePhotoUpload } from '@/features/accounts';

import { PairingScreenType } from '../PairingScreenType';
import { PairingPage } from './PairingPage';
import { PhotoCircle } from './PhotoCircle';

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
