import { useCallback } from 'react';

import { useShowActionSheet } from '@/core/hooks';
import { logError } from '@/core/logging';
import { useAppSelector } from '@/core/store';
import { useTranslation } from '@/core/texts';
import { useAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';
import type { PhotoOrigin } from '@/services/photos';

import type { PhotoKind } from './photoKinds';
import type { usePhotoChanges } from './usePhotoChanges';
import { usePickPhoto } from './usePickPhoto';

/** Asks what to do with a photo, and does it. */
export function usePhotoEditor(kind: PhotoKind, changes: ReturnType<typeof usePhotoChanges>) {
  const t = useTranslation();
  const showActionSheet = useShowActionSheet();
  const { goToPhoto } = useScreenNavigation();
  const { error: showError } = useAlert();
  const pick = usePickPhoto();
  const photo = useAppSelector(state => state.profile[kind.field]);
  const { upload, remove } = changes;

  return useCallback(
    (source: string) => {
      const replace = async (origin: PhotoOrigin) => {
        try {
          const file = await pick(origin, kind.size);
          if (file) await upload(kind, file, source);
        } catch (error) {
          logError(error, 'Could not read the photo');
          showError(t(kind.uploadErrorTr));
        }
      };
      showActionSheet({
        title: t(kind.titleTr),
        options: [
          {
            title: t(kind.viewTr),
            show: Boolean(photo),
            onPress: () => photo && goToPhoto(photo),
          },
          { title: t('us.photo_take'), onPress: () => void replace('camera') },
          { title: t('us.photo_choose'), onPress: () => void replace('library') },
          {
            title: t(kind.deleteTr),
            destructive: true,
            show: Boolean(photo),
            onPress: () => void remove(kind),
          },
        ],
      });
    },
    [kind, photo, t, showActionSheet, goToPhoto, showError, pick, upload, remove],
  );
}
