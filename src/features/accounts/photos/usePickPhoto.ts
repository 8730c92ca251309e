import { useCallback } from 'react';

import { showDialog } from '@/components/dialogs';
import { t } from '@/core/texts';
import { ios } from '@/lib/config';
import { permissions } from '@/services/permissions';
import { photos, type PhotoOrigin, type Size } from '@/services/photos';

import { useCropPhoto } from './CropPhoto';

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

/** Lets the user pick and crop a photo. Undefined if they cancel or refuse access. */
export function usePickPhoto() {
  const crop = useCropPhoto();
  return useCallback(
    async (origin: PhotoOrigin, size: Size) => {
      try {
        const photo = await photos.pick(origin);
        const region = photo && (await crop(photo, size));
        return region && (await photos.cut(photo, region, size));
      } catch (error) {
        const access = await photos.getAccess(origin);
        if (access === 'granted') throw error;
        if (origin === 'camera' || (ios() && access === 'blocked')) showPermissionAlert(origin);
        return undefined;
      }
    },
    [crop],
  );
}
