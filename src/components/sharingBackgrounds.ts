import index from '@assets/remote/index.json';

import type { RemoteImageSource } from './images/Image';
import { inBucket } from './pictures';

const background = (object: keyof typeof index): RemoteImageSource => ({
  uri: inBucket(object),
  priority: 'high',
  blurHash: index[object].blurHash,
});

/** Behind what couples share, unless they have a photo of their own. */
export const SharingBackgrounds = {
  STREAK: background('sharing/streak'),
  GAME: background('sharing/game'),
};
