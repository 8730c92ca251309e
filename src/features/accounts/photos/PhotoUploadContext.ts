import { createContext, useContext } from 'react';

interface PhotoUploadContextValue {
  /** A photo is on its way to the service, or being deleted there. */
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
