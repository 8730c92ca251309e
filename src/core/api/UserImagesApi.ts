import { postPhoto } from '@/core/requests';
import type { UploadPhotoAnswer } from '@contract/profileRequests';

export const UserImagesApi = {
  uploadProfilePhoto: (uri: string, name: string, type: string) =>
    postPhoto<UploadPhotoAnswer>('/userImages/profile', 'profileImage', uri, name, type),

  uploadCouplePhoto: (uri: string, name: string, type: string) =>
    postPhoto<UploadPhotoAnswer>('/userImages/couple', 'coupleImage', uri, name, type),
};
