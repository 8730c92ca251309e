import type { UploadPhotoAnswer } from '../../../contract/profileRequests';
import type { Call } from '../../http/Call';
import { route, routeWithPicture } from '../../http/route';
import { dropCouplePicture } from '../../pictures/dropPicture';
import type { StoredPicture } from '../../pictures/StoredPicture';
import { imageOf } from './profileRecord';

const answerWith = (call: Call, picture: StoredPicture) =>
  imageOf(call, picture) satisfies UploadPhotoAnswer | undefined;

function replaceOwn({ me, service, afterReply }: Call, picture?: StoredPicture) {
  const before = me.picture;
  me.picture = picture;
  afterReply(() => service.pictures.remove(before));
}

function replaceCommon(call: Call, picture?: StoredPicture) {
  const before = call.couple.picture;
  call.couple.picture = picture;
  dropCouplePicture(call, call.couple, before);
}

export const photoRoutes = [
  routeWithPicture('/userImages/profile', 'profileImage', (call, picture) => {
    replaceOwn(call, picture);
    return answerWith(call, picture);
  }),

  routeWithPicture('/userImages/couple', 'coupleImage', (call, picture) => {
    replaceCommon(call, picture);
    return answerWith(call, picture);
  }),

  route('DELETE', '/profile/image', call => replaceOwn(call)),
  route('DELETE', '/profile/couple-image', call => replaceCommon(call)),
];
