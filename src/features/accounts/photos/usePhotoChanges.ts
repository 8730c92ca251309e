import { useMemo, useState } from 'react';

import { useAnalytics } from '@/core/analytics';
import { UserImagesApi } from '@/core/api';
import { useProfile } from '@/core/profile';
import { store } from '@/core/store';
import { t } from '@/core/texts';
import { useAlert } from '@/navigation/alerts';
import type { PhotoFile } from '@/services/photos';

/** The differences between the two kinds of photo. Sizes are in pixels. */
export const photoKinds = {
  profile: {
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

/** The number of changes started for each photo. Only the result of the latest one is shown. */
const changeCounts = { userImg: 0, coupleImg: 0 };

/** Adds and deletes profile photos. Optimistic: the screens show the change at once. */
export function usePhotoChanges() {
  const analytics = useAnalytics();
  const { updateProfile, deleteProfilePhoto, deleteCouplePhoto } = useProfile();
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
        const before = store.getState().profile[field];
        const own = (changeCounts[field] += 1);
        const local = { url: file.uri, blurHash: '' };
        await updateProfile({ [field]: local });
        const { data } = await kind.upload(file.uri, file.name, file.type);
        const isShown = store.getState().profile[field] === local;
        // A refresh of the profile may have restored the old photo in the meantime.
        if (changeCounts[field] === own && (data || isShown))
          await updateProfile({ [field]: data ?? before });
        if (data) analytics.track(kind.uploaded, { source });
        else showError(t(kind.uploadErrorTr));
      });

    const remove = (kind: PhotoKind) =>
      during(async () => {
        changeCounts[kind.field] += 1;
        const operation = kind.field === 'userImg' ? deleteProfilePhoto : deleteCouplePhoto;
        if (await operation()) analytics.track(kind.deleted);
        else showError(t(kind.deleteErrorTr));
      });

    return { upload, remove };
  }, [analytics, updateProfile, deleteProfilePhoto, deleteCouplePhoto, showError]);

  return { ...operations, loading: running > 0 };
}
