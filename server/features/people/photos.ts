import type { UploadPhotoAnswer } from '../../../contract/profileRequests';
import type { Call } from '../../http/Call';
import { route, routeWithFile } from '../../http/route';
import { dropPicture } from '../../pictures/dropPicture';
import type { StoredPicture } from '../../pictures/StoredPicture';
import { coupleOf } from '../../state/ServiceState';
import { imageOf } from './profileRecord';

const replacePicture = (
  { service }: Call,
  owner: { picture?: StoredPicture },
  picture?: StoredPicture,
) => {
  const before = owner.picture;
  owner.picture = picture;
  dropPicture(service, before);
};

const upload = (ownerOf: (call: Call) => { picture?: StoredPicture }) =>
  async function (call: Call, content: Buffer) {
    const picture = await call.service.pictures.add(content);
    replacePicture(call, ownerOf(call), picture);
    return imageOf(call, picture) satisfies UploadPhotoAnswer | undefined;
  };

export const photoRoutes = [
  routeWithFile(
    '/userImages/profile',
    'profileImage',
    upload(({ me }) => me),
  ),
  routeWithFile(
    '/userImages/couple',
    'coupleImage',
    // Somebody may have found a partner while the photo was being read.
    upload(({ service, me }) => coupleOf(service.state, me)),
  ),
  route('DELETE', '/profile/image', call => replacePicture(call, call.me)),
  route('DELETE', '/profile/couple-image', call => replacePicture(call, call.couple)),
];
