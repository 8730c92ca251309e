import { useMemo, type ReactNode } from 'react';

import { photoKinds } from './photoKinds';
import { PhotoUploadContext } from './PhotoUploadContext';
import { usePhotoChanges } from './usePhotoChanges';
import { usePhotoEditor } from './usePhotoEditor';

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
