import { createContext, useContext, useMemo, type ReactNode } from 'react';

import { photoKinds } from './photoKinds';
import { usePhotoChanges } from './usePhotoChanges';
import { usePhotoEditor } from './usePhotoEditor';

interface PhotoUploadContextValue {
  /** A photo is being uploaded or deleted. */
  loading: boolean;
  /** `source` names for the analytics where the edit begins. */
  editUserAvatar: (source: string) => void;
  editCouplePhoto: (source: string) => void;
}

export const PhotoUploadContext = createContext<PhotoUploadContextValue | undefined>(undefined);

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
