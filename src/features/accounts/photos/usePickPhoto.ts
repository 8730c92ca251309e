import { useMemo } from 'react';

import { showDialog } from '@/components/dialogs';
import { t } from '@/core/texts';
import { ios } from '@/lib/config';
import { permissions } from '@/services/permissions';
import { photos, type Photo, type PhotoOrigin } from '@/services/photos';

import { useCropPhoto } from './CropPhoto';
import type { PhotoKind } from './usePhotoChanges';

/** Offers the device's settings, since the system won't ask again. */
function showPermissionAlert(origin: PhotoOrigin) {
  const action = origin === 'camera' ? 'take' : 'choose';
  const system = ios() ? 'ios' : 'android';
  showDialog(
    t(`us.photo_${action}_permission_request_title`),
    t(`us.photo_${action}_permission_request_copy_${system}`),
    [
      { text: t('us.photo_permission_back') },
      {
        text: t('us.photo_permission_enable_access'),
        style: 'cancel',
        onPress: () => void permissions.openSettings(),
      },
    ],
  );
}

/** Both functions let the user crop the photo, and resolve to undefined if they cancel or refuse access. */
export function usePickPhoto({ use, size }: PhotoKind) {
  const crop = useCropPhoto();
  return useMemo(() => {
    const prepare = async (photo: Photo | undefined) => {
      const region = photo && (await crop(photo, size));
      return region && photos.cut(photo, region, size);
    };
    return {
      async pick(origin: PhotoOrigin) {
        try {
          return await prepare(await photos.pick(origin, use));
        } catch (error) {
          const access = await photos.getAccess(origin);
          if (access === 'granted') throw error;
          if (origin === 'camera' || (ios() && access === 'blocked')) showPermissionAlert(origin);
          return undefined;
        }
      },
      /** Goes on with the photo that the user chose while Android stopped the app. */
      async resume() {
        const [photo] = await photos.getInterrupted(use);
        return prepare(photo);
      },
    };
  }, [use, size, crop]);
}
