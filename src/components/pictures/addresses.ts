import { PICTURES } from '@/lib/config';
import index from '@assets/remote/index.json';

import type { RemoteImageSource } from '../images/imageSource';

type ObjectName = keyof typeof index;

const inBucket = (object: string) => `${PICTURES.BUCKET}/${object}.webp`;

export const toGoogleUri = (
  object: string,
  priority: 'low' | 'high' = 'low',
  blurHash?: string,
): RemoteImageSource => ({ uri: inBucket(object), priority, ...(blurHash && { blurHash }) });

export const blurHashOf = (object: ObjectName) => index[object].blurHash;

/** A rendition of a stored picture. The resizing service refuses an address that its signature doesn't fit. */
export function resized(
  object: ObjectName,
  signature: string,
  { width, format = 'webp' }: { width?: number; format?: 'webp' | null } = {},
): RemoteImageSource {
  const query = [width && `w=${width}`, format && `fm=${format}`, `s=${signature}`];
  return {
    uri: `${PICTURES.CDN}/${encodeURIComponent(inBucket(object))}?${query.filter(Boolean).join('&')}`,
  };
}
