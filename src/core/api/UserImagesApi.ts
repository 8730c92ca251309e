import type { UploadPhotoAnswer } from '@contract/profileRequests';
import { postPhoto } from '@/core/requests';

export const UserImagesApi = {
  uploadProfilePhoto: (uri: string, name: string, type: string) =>
    postPhoto<UploadPhotoAnswer>('/userImages/profile', 'profileImage', uri, name, type),

  uploadCouplePhoto: (uri: string, name: string, type: string) =>
    postPhoto<UploadPhotoAnswer>('/userImages/couple', 'coupleImage', uri, name, type),
};
