import { UserImagesApi } from '@/core/api';

/** All that the two kinds of photo differ in. Sizes are in pixels. */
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
