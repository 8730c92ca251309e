import { NotificationType } from '../../../contract/contentEnums';
import type { UploadPhotoReply } from '../../../contract/profileRequests';
import type { Call } from '../../http/Call';
import { route, routeWithPicture } from '../../http/route';
import type { StoredPicture } from '../../pictures/pictureStore';
import type { Couple } from '../../state/Couple';
import { couplesOf, membersOf } from '../../state/ServiceState';
import { notifyPartner } from '../notifications/notifyPartner';
import { imageOf } from './profile';

function answerAndTell(
  call: Call,
  picture: StoredPicture,
  type: 'profileImageUpdated' | 'coupleImageUpdated',
): UploadPhotoReply {
  const image = imageOf(call, picture)!;
  notifyPartner(call, { type, image });
  return image;
}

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
    return answerAndTell(call, picture, NotificationType.ProfileImageUpdated);
  }),

  routeWithPicture('/userImages/couple', 'coupleImage', (call, picture) => {
    replaceCommon(call, picture);
    return answerAndTell(call, picture, NotificationType.CoupleImageUpdated);
  }),

  route('DELETE', '/profile/image', call => replaceOwn(call)),
  route('DELETE', '/profile/couple-image', call => replaceCommon(call)),
];

/**
 * Deletes what was the couple's photo, unless it is also the photo of one partner from before they were
 * linked.
 */
export function dropCouplePicture(
  { service, afterReply }: Call,
  couple: Couple,
  picture: StoredPicture | undefined = couple.picture,
) {
  const { state, pictures } = service;
  const isKept = membersOf(couple)
    .flatMap(id => state.people[id] ?? [])
    .flatMap(person => couplesOf(state, person))
    .some(one => one.picture?.fileName === picture?.fileName);
  if (!isKept) afterReply(() => pictures.remove(picture));
}
