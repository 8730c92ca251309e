import { useCallback } from 'react';

import { ios } from '@/lib/config';
import { photos, type PhotoOrigin, type Size } from '@/services/photos';

import { useCropPhoto } from './crop/useCropPhoto';
import { showPermissionAlert } from './showPermissionAlert';

/** A file of the wanted size; nothing when the user leaves without one or lets the app take none. */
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
