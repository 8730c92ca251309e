import { useMemo, useState } from 'react';

import { useAnalytics } from '@/core/analytics';
import { UserImagesApi } from '@/core/api';
import { changeProfile, useProfile } from '@/core/profile';
import { confirmed } from '@/core/requests';
import { t } from '@/core/texts';
import { useAlert } from '@/navigation/alerts';
import type { PhotoFile } from '@/services/photos';
import type { ProfileImage } from '@contract/profile';

/** The differences between the two kinds of photo. Sizes are in pixels. */
export const photoKinds = {
  profile: {
    use: 'profile',
    field: 'userImg',
    size: { width: 300, height: 300 },
    upload: UserImagesApi.uploadProfilePhoto,
    titleTr: 'us.photo_title_profile',
    viewTr: 'us.photo_view_profile',
    deleteTr: 'us.photo_delete_profile',
    uploadErrorTr: 'us.photo_upload_error_profile',
    deleteErrorTr: 'us.photo_upload_error_profile_delete',
    uploaded: 'photo-profile_updated',
    deleted: 'photo-profile_deleted',
  },
  couple: {
    use: 'couple',
    field: 'coupleImg',
    size: { width: 800, height: 500 },
    upload: UserImagesApi.uploadCouplePhoto,
    titleTr: 'us.photo_title_couple',
    viewTr: 'us.photo_view_couple',
    deleteTr: 'us.photo_delete_couple',
    uploadErrorTr: 'us.photo_upload_error_couple',
    deleteErrorTr: 'us.photo_upload_error_couple_delete',
    uploaded: 'photo-couple_updated',
    deleted: 'photo-couple_deleted',
  },
} as const;

export type PhotoKind = (typeof photoKinds)[keyof typeof photoKinds];

/** Adds and deletes profile photos. Optimistic: the screens show the change at once. */
export function usePhotoChanges() {
  const analytics = useAnalytics();
  const { deleteProfilePhoto, deleteCouplePhoto } = useProfile();
  const { error: showError } = useAlert();
  const [running, setRunning] = useState(0);

  const operations = useMemo(() => {
    const during = async (change: () => Promise<void>) => {
      setRunning(count => count + 1);
      await change();
      setRunning(count => count - 1);
    };

    const upload = ({ field, ...kind }: PhotoKind, file: PhotoFile, source: string) =>
      during(async () => {
        // Show the file on the device until the service has stored the photo.
        let photo: ProfileImage = { url: file.uri, blurHash: '' };
        const send = async () => {
          const result = await confirmed(kind.upload(file.uri, file.name, file.type));
          photo = result.data ?? photo;
          return result;
        };
        const { error } = await changeProfile(() => ({ [field]: photo }), send);
        if (error) showError(t(kind.uploadErrorTr));
        else analytics.track(kind.uploaded, { source });
      });

    const remove = (kind: PhotoKind) =>
      during(async () => {
        const operation = kind.field === 'userImg' ? deleteProfilePhoto : deleteCouplePhoto;
        if (await operation()) analytics.track(kind.deleted);
        else showError(t(kind.deleteErrorTr));
      });

    return { upload, remove };
  }, [analytics, deleteProfilePhoto, deleteCouplePhoto, showError]);

  return { ...operations, loading: running > 0 };
}
