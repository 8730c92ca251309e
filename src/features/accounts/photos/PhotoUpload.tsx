import { createContext, useCallback, useContext, useMemo, type ReactNode } from 'react';

import { useOnce, useShowActionSheet } from '@/core/hooks';
import { logError } from '@/core/logging';
import { useAppSelector } from '@/core/store';
import { useTranslation } from '@/core/texts';
import { useAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';
import type { PhotoFile } from '@/services/photos';

import { photoKinds, usePhotoChanges, type PhotoKind } from './usePhotoChanges';
import { usePickPhoto } from './usePickPhoto';

interface PhotoUploadContextValue {
  /** A photo is being uploaded or deleted. */
  loading: boolean;
  /** `source` is where the edit began, for analytics. */
  editUserAvatar: (source: string) => void;
  editCouplePhoto: (source: string) => void;
}

const PhotoUploadContext = createContext<PhotoUploadContextValue | undefined>(undefined);

export function usePhotoUpload() {
  const editing = useContext(PhotoUploadContext);
  if (!editing) throw new Error('usePhotoUpload must be used within a PhotoUploadProvider');
  return editing;
}

/** Lets everything inside edit the user's own photo and the couple's. */
export function PhotoUpload({ children }: { children: ReactNode }) {
  const changes = usePhotoChanges();
  const { loading } = changes;
  const editUserAvatar = usePhotoEditor(photoKinds.profile, changes);
  const editCouplePhoto = usePhotoEditor(photoKinds.couple, changes);

  const editing = useMemo(
    () => ({ loading, editUserAvatar, editCouplePhoto }),
    [loading, editUserAvatar, editCouplePhoto],
  );
  return <PhotoUploadContext.Provider value={editing}>{children}</PhotoUploadContext.Provider>;
}

/** Asks what to do with a photo, and does it. */
function usePhotoEditor(kind: PhotoKind, changes: ReturnType<typeof usePhotoChanges>) {
  const t = useTranslation();
  const showActionSheet = useShowActionSheet();
  const { goToPhoto } = useScreenNavigation();
  const { error: showError } = useAlert();
  const { pick, resume } = usePickPhoto(kind);
  const photo = useAppSelector(state => state.profile[kind.field]);
  const { upload, remove } = changes;

  const replace = useCallback(
    async (choosing: Promise<PhotoFile | undefined>, source: string) => {
      try {
        const file = await choosing;
        if (file) await upload(kind, file, source);
      } catch (error) {
        logError(error, 'Could not read the photo');
        showError(t(kind.uploadErrorTr));
      }
    },
    [kind, t, showError, upload],
  );
  useOnce(() => void replace(resume(), ''));

  return useCallback(
    (source: string) =>
      showActionSheet({
        title: t(kind.titleTr),
        options: [
          {
            title: t(kind.viewTr),
            show: Boolean(photo),
            onPress: () => photo && goToPhoto(photo),
          },
          { title: t('us.photo_take'), onPress: () => void replace(pick('camera'), source) },
          { title: t('us.photo_choose'), onPress: () => void replace(pick('library'), source) },
          {
            title: t(kind.deleteTr),
            destructive: true,
            show: Boolean(photo),
            onPress: () => void remove(kind),
          },
        ],
      }),
    [kind, photo, t, showActionSheet, goToPhoto, pick, replace, remove],
  );
}
