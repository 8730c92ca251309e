import type { ContentImage } from '../../contract/contentShared';
import type { Call } from '../http/Call';

const PREVIEW_WIDTH = 300;

/** A picture of the bucket, with its smaller rendition; the name is without its ending. */
export function contentImage({ origin }: Pick<Call, 'origin'>, name: string): ContentImage {
  const url = `${origin}/bucket/${name}.webp`;
  const preview = `${origin}/resized/${encodeURIComponent(url)}?w=${PREVIEW_WIDTH}&fm=webp`;
  return { url, preview };
}
